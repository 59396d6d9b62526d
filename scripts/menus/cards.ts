import type { MenuType } from '@/data/menus/state';
import type { Language } from '@/localisation';

export type Dish = { name: string; about?: string; pounds: number; euros: number };

export type Card = {
  language: Language;
  type: MenuType;
  title: string;
  lead: string;
  /** Groups that share a page. */
  pages: { name: string; dishes: Dish[] }[][];
  note: string;
};

const dish = (name: string, pounds: number, euros: number, about?: string): Dish => ({
  name,
  about,
  pounds,
  euros,
});

const english = {
  language: 'en',
  lead: 'Café Corvanta, in the bar coach',
  note: 'Ask the crew about allergens. Cards and phones only, please.',
} as const;

const french = {
  language: 'fr',
  lead: 'Café Corvanta, en voiture-bar',
  note: 'Allergènes : demandez à l’équipage. Paiement par carte ou téléphone uniquement.',
} as const;

export const cards: readonly Card[] = [
  {
    ...english,
    type: 'drinks',
    title: 'Drinks',
    pages: [
      [
        {
          name: 'Hot',
          dishes: [
            dish('Flat white', 3.6, 4.2, 'Two shots, roasted in Lille'),
            dish('Filter coffee', 2.9, 3.4),
            dish('Breakfast tea', 2.6, 3.1, 'With milk or lemon'),
            dish('Fresh mint tea', 2.8, 3.3),
            dish('Hot chocolate', 3.7, 4.3, 'Belgian, 54% cocoa'),
          ],
        },
      ],
      [
        {
          name: 'Cold',
          dishes: [
            dish('Still or sparkling water', 2.2, 2.6, '50 cl'),
            dish('Cloudy apple juice', 3.1, 3.6, 'From Kentish orchards'),
            dish('Rhubarb lemonade', 3.4, 3.9),
          ],
        },
        {
          name: 'Wine and beer',
          dishes: [
            dish('Harbour pale ale', 5.2, 6, '33 cl, 4.4%'),
            dish('Dry white from the Loire', 6.4, 7.4, '18.7 cl'),
            dish('Light red from the Gard', 6.4, 7.4, '18.7 cl'),
            dish('Sparkling, for arrivals', 8.9, 10.3, '20 cl'),
          ],
        },
      ],
    ],
  },
  {
    ...english,
    type: 'menu',
    title: 'Food',
    pages: [
      [
        {
          name: 'Until eleven',
          dishes: [
            dish('Butter croissant', 2.7, 3.1),
            dish('Porridge with baked plum', 4.3, 5, 'Oat milk, no added sugar'),
            dish('Egg and spinach muffin', 5.4, 6.2, 'Served warm'),
            dish('Fruit and yoghurt pot', 3.9, 4.5),
          ],
        },
      ],
      [
        {
          name: 'All day',
          dishes: [
            dish('Leek and cheddar toastie', 6.8, 7.9, 'Served warm'),
            dish('Chicken, tarragon and cress roll', 6.5, 7.5),
            dish('Lentil and beetroot salad', 7.4, 8.6, 'Vegan'),
            dish('Tomato soup with barley', 5.6, 6.5, 'Vegan, served hot'),
          ],
        },
        {
          name: 'Something sweet',
          dishes: [dish('Almond and orange cake', 3.8, 4.4), dish('Sea-salt brownie', 3.6, 4.2)],
        },
      ],
    ],
  },
  {
    ...english,
    type: 'deals',
    title: 'Meal deals',
    pages: [
      [
        {
          name: 'Choose and save',
          dishes: [
            dish('Early train', 5.9, 6.8, 'Any hot drink and a croissant'),
            dish('Lunch for one', 10.9, 12.6, 'Toastie or roll, a cold drink and a brownie'),
            dish('Soup and roll', 10.4, 12, 'Soup, half a roll and water'),
            dish('Young traveller', 6.2, 7.2, 'Cheese sandwich, apple juice, a puzzle'),
          ],
        },
      ],
    ],
  },
  {
    ...french,
    type: 'drinks',
    title: 'Boissons',
    pages: [
      [
        {
          name: 'Boissons chaudes',
          dishes: [
            dish('Café crème', 3.6, 4.2, 'Deux doses, torréfié à Lille'),
            dish('Café filtre', 2.9, 3.4),
            dish('Thé noir', 2.6, 3.1, 'Au lait ou au citron'),
            dish('Infusion de menthe fraîche', 2.8, 3.3),
            dish('Chocolat chaud', 3.7, 4.3, 'Belge, 54 % de cacao'),
          ],
        },
      ],
      [
        {
          name: 'Boissons fraîches',
          dishes: [
            dish('Eau plate ou gazeuse', 2.2, 2.6, '50 cl'),
            dish('Jus de pomme trouble', 3.1, 3.6, 'Des vergers du Kent'),
            dish('Limonade à la rhubarbe', 3.4, 3.9),
          ],
        },
        {
          name: 'Vins et bières',
          dishes: [
            dish('Bière blonde du port', 5.2, 6, '33 cl, 4,4 %'),
            dish('Blanc sec de Loire', 6.4, 7.4, '18,7 cl'),
            dish('Rouge léger du Gard', 6.4, 7.4, '18,7 cl'),
            dish('Bulles d’arrivée', 8.9, 10.3, '20 cl'),
          ],
        },
      ],
    ],
  },
  {
    ...french,
    type: 'menu',
    title: 'À manger',
    pages: [
      [
        {
          name: 'Jusqu’à onze heures',
          dishes: [
            dish('Croissant au beurre', 2.7, 3.1),
            dish('Porridge à la prune rôtie', 4.3, 5, 'Lait d’avoine, sans sucre ajouté'),
            dish('Muffin œuf et épinards', 5.4, 6.2, 'Servi chaud'),
            dish('Fruits et yaourt', 3.9, 4.5),
          ],
        },
      ],
      [
        {
          name: 'Toute la journée',
          dishes: [
            dish('Toast poireau et cheddar', 6.8, 7.9, 'Servi chaud'),
            dish('Pain poulet, estragon, cresson', 6.5, 7.5),
            dish('Salade lentilles et betterave', 7.4, 8.6, 'Végétalien'),
            dish('Soupe de tomate à l’orge', 5.6, 6.5, 'Végétalien, servi chaud'),
          ],
        },
        {
          name: 'Une douceur',
          dishes: [dish('Gâteau amande et orange', 3.8, 4.4), dish('Brownie au sel', 3.6, 4.2)],
        },
      ],
    ],
  },
  {
    ...french,
    type: 'deals',
    title: 'Formules',
    pages: [
      [
        {
          name: 'Composez et économisez',
          dishes: [
            dish('Premier train', 5.9, 6.8, 'Une boisson chaude et un croissant'),
            dish('Déjeuner solo', 10.9, 12.6, 'Toast ou pain garni, boisson fraîche, brownie'),
            dish('Soupe et pain', 10.4, 12, 'Soupe, demi-pain garni et eau'),
            dish('Jeune voyageur', 6.2, 7.2, 'Sandwich au fromage, jus de pomme, un jeu'),
          ],
        },
      ],
    ],
  },
];
