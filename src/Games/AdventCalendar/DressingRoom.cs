namespace Pao.Games.AdventCalendar;

/// <summary>The bear's room: four shelves, and him in the middle.</summary>
static class DressingRoom
{
    /// <summary>Of each kind so many are there from the beginning. All the others are presents.</summary>
    const int AtFirst = 2;

    static readonly string[] clothes = ["vest", "pyjamas", "jumper", "apron", "tutu", "bee", "swimring", "disco", "coat"],
        hats = ["paper", "cone", "pompom", "saucepan", "lampshade", "lucia", "nest", "gingerbread", "tomte"],
        shoes = ["socks", "slippers", "wellies", "fish", "bunnies", "flippers", "boots"],
        accessories = ["bowtie", "specs", "scarf", "letter", "glasses", "rednose", "beard", "carrot", "dummy"];

    public static ControllerClothesDragging Add(SceneBuilder scene, Artwork house)
    {
        GameObject bear = house.Piece("bear");
        bear.Add<Animator>(BearActs.Teach);
        house.Piece("eyes").Add<Blinking>();
        var controller = house.GameObject.Add(new ControllerClothesDragging
        {
            ravav = bear,
            hanger = house.Piece("hanger"),
            audioClothesOn = new SimpleAudio(scene.Sound("on-1"), scene.Sound("on-2"), scene.Sound("on-3")),
            audioDropping = scene.Sound("drop"),
        });
        house.Prop("hanger", null, new Animation("swing").Sound(0, "undress").Swing("", 16));
        // Just below it lies the hat. Who misses that and pulls doesn't want to undress him.
        controller.hanger.OnTap(controller, c => c.HideOrShowElements(true)).Add<OnlyTapped>();

        // The boxes are places around the bear's feet, generous for small hands.
        Vector3 feet = bear.Position;
        AddZone<CollisionClothes>(controller.clothes, "targetClothes", "clothes", new RectF(-1.9f, 0.6f, 3.8f, 2.9f));
        AddZone<CollisionHats>(controller.hats, "targetHats", "hat", new RectF(-1.9f, 4.1f, 3.8f, 3));
        AddZone<CollisionShoes>(controller.shoes, "targetShoes", "shoes", new RectF(-1.9f, -0.7f, 3.8f, 2));
        AddZone<CollisionAccessories>(controller.accessories, "targetAccessories", "accessory", new RectF(-1.9f, 2.5f, 3.8f, 2.6f));

        Artwork wardrobe = scene.Draw("clothes.svg");
        Fill(controller.clothes, "Clothes", clothes, ("", "torso"));
        Fill(controller.accessories, "Accessories", accessories, ("", "head"));
        Fill(controller.hats, "Hats", hats, ("", "head"));
        Fill(controller.shoes, "Shoes", shoes, ("-left", "leg-left"), ("-right", "leg-right"));
        return controller;

        void AddZone<T>(Rack rack, string name, string sound, RectF box) where T : CollisionZone, new()
        {
            GameObject zone = scene.Add(name, house.GameObject);
            zone.Position = feet + new Vector3(box.Center, 0);
            zone.Add(new BoxCollider2D { Size = box.Size, IsTrigger = true });
            rack.target = zone.Add(new T
            {
                controller = controller,
                audioSource = zone.Add<AudioSource>(),
                audioItem = scene.Sound(sound),
            });
            zone.OnTap(rack.target, z => z.PlayItemAudio()).OnTap(bear.Need<Animator>(), (a, trigger) => a.Trigger(trigger), rack.Trigger);
        }

        void Fill(Rack rack, string kind, string[] names, params (string Ending, string Part)[] worn)
        {
            GameObject shelf = house.Piece($"shelf-{kind.ToLowerInvariant()}"), place = scene.Add(kind, shelf);
            controller.shelfs.Add(shelf);
            foreach (string name in names)
            {
                Sprite picture = wardrobe.Piece(name).Need<SpriteRenderer>().Sprite!;
                (rack.items.Count < AtFirst ? rack.items : rack.gifts).Add(AddItem(scene, controller, place, name, picture));
                wardrobe.Piece(name).IsActive = false;
                foreach ((string ending, string part) in worn)
                {
                    GameObject thing = wardrobe.Piece(name + ending);
                    thing.SetParent(house.Piece(part));
                    (thing.Name, thing.IsActive) = (name, false);
                    rack.worn.Add(thing);
                }
            }
        }
    }

    static GameObject AddItem(SceneBuilder scene, ControllerClothesDragging controller, GameObject place, string name, Sprite picture)
    {
        GameObject item = scene.Add(name, place);
        item.Add(new SpriteRenderer { Sprite = picture });
        item.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
        item.Add(new BoxCollider2D { Size = picture.Size, IsTrigger = true });
        return item.OnDrag(controller, (c, gesture) => c.Carry(gesture)).OnDragEnd(controller, (c, gesture) => c.LetGo(gesture.Picked!))
            .OnTap(controller, (c, thing) => c.Tap(thing), item);
    }
}
