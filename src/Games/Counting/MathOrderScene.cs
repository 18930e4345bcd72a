namespace Pao.Games.Counting;

/// <summary>A long table under lanterns. Pytt sits at one end of it and Tirra at the other.</summary>
public sealed class MathOrderScene : GameScene
{
    const float ToSirra = 26.5f, EdibleSize = 0.5f;

    /// <summary>Nobody would see Pytt behind the table.</summary>
    const float LittleOne = 1.5f;

    /// <summary>Where things lie on a plate, as on a dice.</summary>
    static readonly Vector2[][] patterns =
    [
        [new(0, 0.45f)],
        [new(-0.5f, 0.45f), new(0.5f, 0.45f)],
        [new(-0.7f, 0.4f), new(0, 0.75f), new(0.7f, 0.4f)],
        [new(-0.5f, 0.95f), new(0.5f, 0.95f), new(-0.5f, 0.1f), new(0.5f, 0.1f)],
        [new(-0.55f, 0.95f), new(0.55f, 0.95f), new(0, 0.55f), new(-0.75f, 0.1f), new(0.75f, 0.1f)],
    ];

    public override string Path => "Assets/Games/mg_Math_2.scena";

    protected override string Drawing => "evening.svg";

    protected override void SetUp(SceneBuilder scene, Artwork evening, GameKit kit)
    {
        scene.Draw("evening.svg").LocalPosition = new Vector3(ToSirra, 0, 0);
        scene.Add("tree").Add(new SpriteRenderer { Sprite = scene.Sprite("dinner.svg", "tree") }).LocalPosition =
            new Vector3(ToSirra / 2, 0, 0);
        Animator pytt = scene.Seat("Vaskon", "pytt", new Vector3(0, -1.6f, 0)),
            tirra = scene.Seat("Sirra", "tirra", new Vector3(ToSirra, -2.5f, 0));
        pytt.GameObject.LocalScale = new Vector3(LittleOne);
        foreach (float x in (float[])[0, ToSirra]) scene.Draw("table.svg").LocalPosition = new Vector3(x, 0, 0);

        var table = scene.Add(new MathOrderController
        {
            kit = kit,
            chars = [Serve(scene, pytt, "Carrot"), Serve(scene, tirra, "Bubblegum")],
            vaskonWantsSound = scene.Sound("pytt-wants"),
            vaskonHappySound = scene.Sound("pytt-happy"),
            sirraWantsSound = scene.Sound("tirra-wants"),
            sirraHappySound = scene.Sound("tirra-happy"),
            carrotsNumSound = Numbers("carrots"),
            bubblegumNumSound = Numbers("gums"),
            countSounds = Numbers("dovre"),
            wrongPlateVO = scene.Sound("count-again"),
            wrongPlate = new SimpleAudio(scene.Sound("plate")),
        });
        pytt.Who().GameObject.OnTap(table, (t, guest) => t.Greet(guest), 0);
        tirra.Who().GameObject.OnTap(table, (t, guest) => t.Greet(guest), 1);
        for (int i = 0; i < table.chars.Count; i++)
            table.chars[i].orderAmountNumbersParent.Parent!.OnTap(table, (t, guest) => t.Greet(guest), i);
        table.ShowCarrying();

        SimpleAudio Numbers(string what) => new(Enumerable.Range(1, 5).Select(n => scene.Sound($"{what}-{n}")));
    }

    static MathOrderController.Math_2_Character Serve(SceneBuilder scene, Animator guest, string food)
    {
        GameObject side = scene.Add($"side of {guest.GameObject.Name}");
        side.LocalPosition = new Vector3(guest.Position.X, 0, 0);
        Artwork dinner = scene.Draw("dinner.svg", side);
        GameObject mat = dinner.Piece("mat"), plate = dinner.Piece("plate");
        plate.IsActive = false;

        // From the mat up: who holds a plate out to the guest serves it, too. This lies behind all that answers a tap.
        GameObject serving = scene.Add("Completion", side);
        serving.LocalPosition = new Vector3(0, 0.15f, 5);
        serving.Add(new BoxCollider2D { Size = new Vector2(4.6f, 6.6f), IsTrigger = true });

        return new MathOrderController.Math_2_Character
        {
            charAnimator = guest,
            completion = mat,
            plateObjectPrefabs = [.. patterns.Select(pattern => Arrange(pattern, $"{pattern.Length} of {food}", EdibleSize))],
            plates = [.. Enumerable.Range(0, 5).Select(MakePlate)],
            orderAmountNumbersParent = MakeWish(dinner.Piece("wish")),
        };

        GameObject Arrange(Vector2[] pattern, string name, float size)
        {
            GameObject all = scene.Add(name, side);
            all.IsActive = false;
            // What is flat lies closer together.
            var spread = new Vector2(1, food == "Carrot" ? 0.75f : 0.65f);
            foreach (Vector2 place in pattern)
            {
                GameObject edible = scene.Add(food, all);
                (edible.LocalPosition, edible.LocalScale) = (new Vector3(place * spread, 0), new Vector3(size));
                edible.Add(new SpriteRenderer { Sprite = scene.Sprite("goods.svg", food) });
            }
            return all;
        }

        MathOrderObject MakePlate(int number)
        {
            GameObject made = scene.Add($"plate-{number + 1}", side);
            made.LocalPosition = new Vector3(-6.6f + 3.3f * number, number % 2 == 0 ? -4.1f : -3.7f, 0);
            made.Add(new SpriteRenderer { Sprite = plate.Need<SpriteRenderer>().Sprite });
            scene.Add("holder", made);
            made.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
            made.Add(new BoxCollider2D { Size = new Vector2(2.9f, 2.2f), Offset = new Vector2(0, 0.4f) });
            made.Add<Animator>(MathOrderObject.Teach);
            return made.Add(new MathOrderObject { nextScene = new SceneReference(new SortingScene().Path) });
        }

        GameObject MakeWish(GameObject cloud)
        {
            GameObject numbers = scene.Add("numbers", cloud);
            scene.Add("nothing", numbers);
            for (int n = 1; n <= patterns.Length; n++)
            {
                GameObject wish = scene.Add($"{n}", numbers);
                wish.IsActive = false;
                GameObject numeral = scene.Add("numeral", wish);
                numeral.LocalPosition = new Vector3(-1.2f, 0, 0);
                numeral.LocalScale = new Vector3(1.25f);
                numeral.Add(new SpriteRenderer { Sprite = scene.Sprite("goods.svg", $"number-{n}") });
                GameObject picture = Arrange(patterns[n - 1], "picture", 0.42f);
                picture.SetParent(wish);
                picture.LocalPosition = new Vector3(0.9f, -0.5f, 0);
                picture.IsActive = true;
            }
            return numbers;
        }
    }
}
