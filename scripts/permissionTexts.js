/** The explanations that an iPhone shows below its permission questions. */
module.exports = {
  en: {
    location: 'Your location shows you the stations that are nearest.',
    tracking: 'This helps us to show you offers that suit your journeys.',
    calendar: 'This lets you add your journeys to your calendar.',
    photos: 'This lets you save pictures to your photos.',
    camera: 'This lets you take a photo or video for a form.',
    microphone: 'This lets you record videos with sound.',
  },
  fr: {
    location: 'Votre position nous permet de vous montrer les gares les plus proches.',
    tracking: 'Cela nous aide à vous proposer des offres adaptées à vos voyages.',
    calendar: 'Cela vous permet d’ajouter vos voyages à votre calendrier.',
    photos: 'Cela vous permet d’enregistrer des images dans vos photos.',
    camera: 'Cela vous permet de prendre une photo ou une vidéo pour un formulaire.',
    microphone: 'Cela vous permet d’enregistrer des vidéos avec le son.',
  },
  nl: {
    location: 'Met je locatie tonen we je de stations in de buurt.',
    tracking: 'Zo kunnen we je aanbiedingen tonen die bij je reizen passen.',
    calendar: 'Zo kun je je reizen aan je agenda toevoegen.',
    photos: 'Zo kun je afbeeldingen bij je foto’s bewaren.',
    camera: 'Zo kun je een foto of video maken voor een formulier.',
    microphone: 'Zo kun je video’s met geluid opnemen.',
  },
  de: {
    location: 'Mit Ihrem Standort zeigen wir Ihnen Bahnhöfe in der Nähe.',
    tracking: 'So können wir Ihnen Angebote zeigen, die zu Ihren Reisen passen.',
    calendar: 'So können Sie Ihre Reisen in Ihren Kalender eintragen.',
    photos: 'So können Sie Bilder in Ihren Fotos speichern.',
    camera: 'So können Sie ein Foto oder Video für ein Formular aufnehmen.',
    microphone: 'So können Sie Videos mit Ton aufnehmen.',
  },
};
