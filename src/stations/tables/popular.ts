import type { PopularStation } from '../state';

type PopularUICs = { origins: string[]; destinations: string[] };

const popular = ({ origins, destinations }: PopularUICs): PopularStation[] => [
  ...origins.map(uic => ({ uic, type: 'ORIGIN' as const })),
  ...destinations.map(uic => ({ uic, type: 'DESTINATION' as const })),
];

export const BRITISH_POPULAR = popular({
  origins: [
    '7015400', // London St Pancras Int'l
    '8727100', // Paris Gare du Nord
    '8814001', // Brussels Midi / Zuid
    '8400058', // Amsterdam Centraal
    '8722326', // Lille Europe
    '8400530', // Rotterdam Centraal
    '88999999', // Any Belgian station
    '8711184', // Disneyland Paris (Marne-la-Vallée Chessy)
    '8772319', // Lyon Part-Dieu
    '8015458', // Cologne Hbf
    '8731896', // Avignon TGV
    '8721202', // Strasbourg-Ville
  ],
  destinations: [
    '8727100', // Paris Gare du Nord
    '8814001', // Brussels Midi / Zuid
    '8400058', // Amsterdam Centraal
    '7015400', // London St Pancras Int'l
    '8722326', // Lille Europe
    '8400530', // Rotterdam Centraal
    '88999999', // Any Belgian station
    '8711184', // Disneyland Paris (Marne-la-Vallée Chessy)
    '8772319', // Lyon Part-Dieu
    '8015458', // Cologne Hbf
    '8731896', // Avignon TGV
    '8721202', // Strasbourg-Ville
  ],
});

export const BELGIAN_POPULAR = popular({
  origins: [
    '8814001', // Brussels Midi / Zuid
    '8821006', // Antwerpen-Centraal
    '8841004', // Liege-Guillemins
    '8727100', // Paris Gare du Nord
    '7015400', // London St Pancras Int'l
    '8400058', // Amsterdam Centraal
    '8400530', // Rotterdam Centraal
    '8400561', // Schiphol Airport
    '8015458', // Cologne Hbf
    '88999999', // Any Belgian station
    '8008094', // Dusseldorf Hbf
    '8711184', // Disneyland Paris (Marne-la-Vallée Chessy)
  ],
  destinations: [
    '8727100', // Paris Gare du Nord
    '7015400', // London St Pancras Int'l
    '8400058', // Amsterdam Centraal
    '8015458', // Cologne Hbf
    '8400561', // Schiphol Airport
    '8400530', // Rotterdam Centraal
    '8008094', // Dusseldorf Hbf
    '8015345', // Aachen Hbf
    '8727149', // Paris-Charles de Gaulle Airport
    '8010184', // Essen Hbf
    '8711184', // Disneyland Paris (Marne-la-Vallée Chessy)
    '8731896', // Avignon TGV
  ],
});

export const AMERICAN_POPULAR = popular({
  origins: [
    '7015400', // London St Pancras Int'l
    '8727100', // Paris Gare du Nord
    '8814001', // Brussels Midi / Zuid
    '8400058', // Amsterdam Centraal
    '8015458', // Cologne Hbf
    '8400530', // Rotterdam Centraal
    '8722326', // Lille Europe
    '8711184', // Disneyland Paris (Marne-la-Vallée Chessy)
    '8727149', // Paris-Charles de Gaulle Airport
    '8400561', // Schiphol Airport
    '8821006', // Antwerpen-Centraal
    '8008094', // Dusseldorf Hbf
  ],
  destinations: [
    '8727100', // Paris Gare du Nord
    '7015400', // London St Pancras Int'l
    '8814001', // Brussels Midi / Zuid
    '8400058', // Amsterdam Centraal
    '8722326', // Lille Europe
    '88999999', // Any Belgian station
    '8400530', // Rotterdam Centraal
    '8711184', // Disneyland Paris (Marne-la-Vallée Chessy)
    '8015458', // Cologne Hbf
    '8727149', // Paris-Charles de Gaulle Airport
    '8400561', // Schiphol Airport
  ],
});

export const GERMAN_POPULAR = popular({
  origins: [
    '8015458', // Cologne Hbf
    '8727100', // Paris Gare du Nord
    '8008094', // Dusseldorf Hbf
    '8015345', // Aachen Hbf
    '8814001', // Brussels Midi / Zuid
    '8010184', // Essen Hbf
    '8010053', // Dortmund Hbf
    '8010316', // Duisburg Hbf
    '7015400', // London St Pancras Int'l
    '8039904', // Dusseldorf Airport
    '8841004', // Liege-Guillemins
    '8400561', // Schiphol Airport
  ],
  destinations: [
    '8727100', // Paris Gare du Nord
    '8814001', // Brussels Midi / Zuid
    '8841004', // Liege-Guillemins
    '8015458', // Cologne Hbf
    '8015345', // Aachen Hbf
    '7015400', // London St Pancras Int'l
    '8008094', // Dusseldorf Hbf
    '8010184', // Essen Hbf
    '8010053', // Dortmund Hbf
    '8010316', // Duisburg Hbf
    '8039904', // Dusseldorf Airport
    '8400058', // Amsterdam Centraal
  ],
});

export const FRENCH_POPULAR = popular({
  origins: [
    '8727100', // Paris Gare du Nord
    '8722326', // Lille Europe
    '7015400', // London St Pancras Int'l
    '8814001', // Brussels Midi / Zuid
    '8400058', // Amsterdam Centraal
    '8015458', // Cologne Hbf
    '8841004', // Liege-Guillemins
    '8821006', // Antwerpen-Centraal
    '8400530', // Rotterdam Centraal
    '8400561', // Schiphol Airport
    '8008094', // Dusseldorf Hbf
  ],
  destinations: [
    '7015400', // London St Pancras Int'l
    '8814001', // Brussels Midi / Zuid
    '8400058', // Amsterdam Centraal
    '8015458', // Cologne Hbf
    '8400530', // Rotterdam Centraal
    '8821006', // Antwerpen-Centraal
    '8841004', // Liege-Guillemins
    '8400561', // Schiphol Airport
    '8008094', // Dusseldorf Hbf
    '8015345', // Aachen Hbf
    '8010184', // Essen Hbf
    '8010316', // Duisburg Hbf
  ],
});

export const DUTCH_POPULAR = popular({
  origins: [
    '8400058', // Amsterdam Centraal
    '8400530', // Rotterdam Centraal
    '8400561', // Schiphol Airport
    '8727100', // Paris Gare du Nord
    '8814001', // Brussels Midi / Zuid
    '7015400', // London St Pancras Int'l
    '8821006', // Antwerpen-Centraal
    '8711184', // Disneyland Paris (Marne-la-Vallée Chessy)
    '8727149', // Paris-Charles de Gaulle Airport
    '8775100', // Marseille Saint-Charles
    '8731896', // Avignon TGV
    '8776302', // Valence TGV Rhone-Alpes Sud
  ],
  destinations: [
    '8727100', // Paris Gare du Nord
    '7015400', // London St Pancras Int'l
    '8814001', // Brussels Midi / Zuid
    '8400058', // Amsterdam Centraal
    '8821006', // Antwerpen-Centraal
    '8711184', // Disneyland Paris (Marne-la-Vallée Chessy)
    '8727149', // Paris-Charles de Gaulle Airport
    '8400530', // Rotterdam Centraal
    '8400561', // Schiphol Airport
    '8775100', // Marseille Saint-Charles
    '8731896', // Avignon TGV
    '8776302', // Valence TGV Rhone-Alpes Sud
  ],
});
