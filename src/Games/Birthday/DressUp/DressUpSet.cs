namespace Pao.Games.Birthday;

/// <summary>A theatre's wardrobe, behind the mirror: hats, shirts, trousers and shoes for everybody.</summary>
sealed class DressUpSet : PartySet
{
    const int BeforeEverything = 55;

    protected override string Drawing => "DressUp/dress-up.svg";

    protected override void SetUp(Artwork drawing, Set set, GameController party)
    {
        var utilities = drawing.Piece("wall").Add(new DressingUtilities
        {
            party = party,
            resetSingle = Sound("off"),
            resetAll = Sound("wash"),
            randomizeSource = AddSource(drawing.Piece("trunk"), "dark"),
            randomizeAnimator = PutLightsOut(drawing.Piece("darkness")),
            resetClothesParticle = AddStars(drawing.Piece("puff")),
        });

        ClothingRack AddRack(string name, float size, string sound, (string Name, ClothingPiece Piece)[] clothes) =>
            Rack(drawing, party, name, size, sound, clothes);

        var wardrobe = new Wardrobe(drawing);
        utilities.racks =
        [
            AddRack("hat-rack", 0.62f, "hat", wardrobe.Hats),
            AddRack("shirt-rack", 0.82f, "cloth", wardrobe.Shirts),
            AddRack("pants-rack", 0.8f, "cloth", wardrobe.Pants),
            AddRack("shoe-rack", 1, "shoe", wardrobe.Shoes),
        ];
        foreach (ClothingRack rack in utilities.racks) rack.GameObject.OnTap(rack, r => r.Knock()).OnDrag(rack, (r, g) => r.HandOver(g));
        drawing.Piece("hat-rack").OnTap(utilities, u => u.ResetHat());
        drawing.Piece("shirt-rack").OnTap(utilities, u => u.ResetShirt());
        drawing.Piece("pants-rack").OnTap(utilities, u => u.ResetPants());
        drawing.Piece("shoe-rack").OnTap(utilities, u => u.ResetShoes());
        foreach (string box in (string[])["basket", "trunk"])
        {
            DrawBeforeGuests(drawing.Piece(box));
            drawing.Piece(box).Add<OnlyTapped>(); // A finger that slides past doesn't take everything off.
        }
        drawing.Piece("basket").ShrinkOnPress().OnTap(utilities, u => u.ResetAllClothes());
        drawing.Piece("trunk").ShrinkOnPress().OnTap(utilities, u => u.RandomizeCharacterClothes());
        drawing.Prop("bulbs", null, new Animation("jump").Sound(0, "appear").Sound(0.2f, "appear")
            .Scale("bulbs-1", (0, 1), (0.1f, 1.06f), (0.3f, 1)).Scale("bulbs-2", (0.2f, 1), (0.3f, 1.06f), (0.5f, 1)));
        drawing.Alive("wall", new Animation("shine").Fade("bulbs-1", (0, 1), (0.6f, 0.4f), (1.2f, 1))
            .Fade("bulbs-2", (0, 0.4f), (0.6f, 1), (1.2f, 0.4f)));

        set.nextMove = () => new Hint(
            utilities.racks[party.Guest.hat is null ? 0 : Chance.Next(utilities.racks.Count)].Current.GameObject,
            party.Guest.Actor.Piece("body"));
    }

    ClothingRack Rack(Artwork drawing, GameController party, string name, float size, string sound,
        (string Name, ClothingPiece Piece)[] clothes)
    {
        GameObject furniture = drawing.Piece(name);
        Vector3 place = drawing.Piece(clothes[0].Name).Position; // large things are drawn where there is more room
        var rack = furniture.Add(new ClothingRack
        {
            party = party,
            rackAudio = AddSource(furniture, "appear", 0.6f),
            dressingAudio = AddSource(furniture, sound),
        });
        foreach ((string thing, ClothingPiece piece) in clothes)
        {
            GameObject item = drawing.Piece(thing);
            item.Parent = furniture;
            item.Position = place;
            item.LocalScale = new Vector3(size, size, 1);
            foreach (GameObject half in item.Children.ToArray()) AddOtherHalf(half);
            rack._clothes.Add(item.AddOnTap(new Clothing { clothingType = piece }, c => c.Tap()));
        }
        return rack;
    }

    /// <summary>One sleeve and one leg are drawn, and two are hung up.</summary>
    void AddOtherHalf(GameObject half)
    {
        if (half.LocalPosition.X == 0) return;
        GameObject other = Scene.Add(half.Name, half.Parent);
        other.LocalPosition = half.LocalPosition with { X = -half.LocalPosition.X };
        other.Add(new SpriteRenderer { Sprite = half.Need<SpriteRenderer>().Sprite, FlipX = true });
    }

    /// <summary>In the dark only eyes are to be seen.</summary>
    static Animator PutLightsOut(GameObject darkness)
    {
        DrawBeforeGuests(darkness, BeforeEverything);
        darkness.IsActive = true;
        return darkness.Add<Animator>(a =>
        {
            a.State("light", new Animation("light").Fade("", (0, 0)).Show("glowing-eyes", (0, false)));
            a.State("dark", new Animation("dark")
                .Fade("", (0, 0), (0.25f, 0.94f), (2.2f, 0.94f), (2.6f, 0)).Show("glowing-eyes", (0, false), (0.35f, true), (2.2f, false))
                .Scale("glowing-eyes", Axis.Y, (0.35f, 0), (0.5f, 1), (1.1f, 1), (1.2f, 0.05f), (1.3f, 1), (1.75f, 1), (1.85f, 0.05f),
                    (1.95f, 1))).To("light");
            a.FromAnyTo("dark").When("LightsOut");
        });
    }

    static ParticleSystem AddStars(GameObject star)
    {
        Sprite? picture = star.Need<SpriteRenderer>().Sprite;
        star.Need<SpriteRenderer>().Sprite = null;
        return star.Add(new ParticleSystem
        {
            Sprite = picture,
            Rate = 0,
            Loops = false,
            PlaysByItself = false,
            SortingOrder = BeforeGuests,
            Speed = (2, 7),
            Direction = (0, 360),
            Drag = 3,
            Lifetime = (0.6f, 1.1f),
            Size = (0.3f, 0.8f),
            Angle = (0, 360),
            Spin = (-200, 200),
            SizeOverLife = [0.4f, 1, 0.8f, 0],
        });
    }
}
