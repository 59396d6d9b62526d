/** The explanations that an iPhone shows below its permission questions. */
module.exports = {
  en: {
    location: 'Your location shows you the stations that are nearest.',
    tracking: 'This helps us to show you offers that suit your journeys.',
    calendar: 'This lets you add your journeys to your calendar.',
  },
  fr: {
    location: 'Votre position nous permet de vous montrer les gares les plus proches.',
    tracking: 'Cela nous aide à vous proposer des offres adaptées à vos voyages.',
    calendar: 'Cela vous permet d’ajouter vos voyages à votre calendrier.',
  },
  nl: {
    location: 'Met je locatie tonen we je de stations in de buurt.',
    tracking: 'Zo kunnen we je aanbiedingen tonen die bij je reizen passen.',
    calendar: 'Zo kun je je reizen aan je agenda toevoegen.',
  },
  de: {
    location: 'Mit Ihrem Standort zeigen wir Ihnen Bahnhöfe in der Nähe.',
    tracking: 'So können wir Ihnen Angebote zeigen, die zu Ihren Reisen passen.',
    calendar: 'So können Sie Ihre Reisen in Ihren Kalender eintragen.',
  },
};
