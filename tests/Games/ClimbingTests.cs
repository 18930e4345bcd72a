using Pao.Games.Climbing;

namespace Pao.Tests;

public class ClimbingTests
{
    static StretchyCharacterController Pytt => StretchyCharacterController.instance;

    static StretchyGameController Game => StretchyGameController.instance;

    static StretchyTreeGenerator Tree => StretchyTreeGenerator.instance;

    [Theory]
    [InlineData(1, 1)]
    [InlineData(1, 6)]
    [InlineData(3, 2)]
    [InlineData(3, 9)]
    [InlineData(7, 12)]
    public void The_trunk_is_whole_from_the_meadow_to_the_nest(int width, int height)
    {
        using Stage stage = Stage.Open<ClimbingScene>();
        stage.Frame();
        (Tree.width, Tree.height) = (width, height);
        for (int seed = 0; seed < 40; seed++)
        {
            Chance.Seed(seed);
            Tree.GenerateTree();
            GameObject[] trunk = [.. Tree.treePieces.Where(piece => piece.Name.StartsWith("TreePiece", StringComparison.Ordinal))];
            Assert.Equal($"TreePiece ({width / 2}.00, 0.00)", trunk[0].Name);
            Assert.Equal($"TreePiece ({width / 2}.00, {height - 1}.00)", trunk[^1].Name);
            Assert.Equal(trunk.Length, trunk.Select(piece => piece.Name).Distinct().Count());
            foreach ((GameObject below, GameObject above) in trunk.Zip(trunk.Skip(1)))
                Assert.Single(EndsOf(below).Intersect(EndsOf(above)));
            Assert.Contains(new Point(0, (int)MathF.Round(Tree.endHolder.Position.Y * 2)), EndsOf(trunk[^1]));
        }
    }

    [Fact]
    public void A_tree_without_a_middle_is_refused_and_the_old_one_stays()
    {
        using Stage stage = Stage.Open<ClimbingScene>();
        stage.Frame();
        GameObject[] old = [.. Tree.treePieces];
        Tree.width = 4;
        Tree.GenerateTree();
        Assert.StartsWith("ERROR: maxWidth value must be ODD", Assert.Single(stage.TakeErrors()));
        Assert.Equal(old, Tree.treePieces);
    }

    [Fact]
    public void Pytt_opens_his_mouth_only_while_he_asks_for_a_hand()
    {
        using Stage stage = Stage.Open<ClimbingScene>();
        GameObject lips = World.Scenes.Find("lips")!;
        float widest = 0;
        for (int frame = 0; frame < 360; frame++, stage.Frame())
        {
            widest = MathF.Max(widest, lips.LocalScale.Y);
            Assert.False(lips.LocalScale.Y is > 0 and < 1, "The teeth of his smile show below it.");
        }
        Assert.True(widest > 0.5f);
        Assert.Equal(0, lips.LocalScale.Y);
    }

    [Fact]
    public void A_hand_that_misses_dangles_and_the_other_one_holds_on_until_it_grips_again()
    {
        using Stage stage = OpenAtPytt();
        GameObject left = Pytt.leftHandGo, right = Pytt.rightHandGo;
        Vector3 hold = right.Position;
        stage.Drag(PlaceOf(right), PlaceOf(right) + new Vector2(420, 0));
        stage.Wait(0.4f);
        Assert.False(Pytt.RightHand.IsGrabbing);
        Assert.True(right.Position.Y < hold.Y);

        Vector3 before = left.Position;
        stage.Drag(PlaceOf(left), PlaceOf(left) + new Vector2(-300, 100));
        Assert.Equal(before, left.Position);

        stage.Wait(1);
        ScriptedFinger finger = stage.Finger();
        finger.Press(PlaceOf(right));
        for (int i = 0; i < 40; i++) finger.MoveTo(PlaceOf(hold) + new Vector2(10, 15));
        finger.Release();
        Assert.True(Pytt.RightHand.IsGrabbing);
        Assert.Equal(hold, right.Position);
    }

    [Fact]
    public void Pulled_up_by_his_belly_he_reaches_for_the_next_hold()
    {
        using Stage stage = OpenAtPytt();
        Vector3 before = Pytt.Position;
        stage.Drag(PlaceOf(before), PlaceOf(before) + new Vector2(200, 0)); // That only tickles.
        Assert.True(Pytt.LeftHand.IsGrabbing && Pytt.RightHand.IsGrabbing);
        GameObject hold = World.Scenes.Find<GameKit>()!.hand.Next!.Value.To!;
        stage.Drag(PlaceOf(Pytt.Position), PlaceOf(hold.Position));
        stage.Wait(1);
        Assert.True(Pytt.LeftHand.IsGrabbing && Pytt.RightHand.IsGrabbing);
        Assert.True(Pytt.Position.Y > before.Y + 0.5f);
    }

    [Fact]
    public void Pulled_up_by_nothing_but_his_belly_he_comes_to_the_top_even_if_every_third_pull_ends_in_the_air()
    {
        using Stage stage = OpenAtPytt();
        var corner = new Vector2(1900, 1060);
        for (int pull = 0; pull < 60 && Game.gameState != StretchyGameController.GameState.ending; pull++)
        {
            Vector2 belly = PlaceOf(Pytt.Position), hold = PlaceOf(World.Scenes.Find<GameKit>()!.hand.Next!.Value.To!);
            stage.Drag(belly, Vector2.Min(corner, pull % 3 == 2 ? belly + new Vector2(650, 330) : hold));
            stage.Wait(1.5f);
        }
        Assert.Equal(StretchyGameController.GameState.ending, Game.gameState);
    }

    [Fact]
    public void Who_pulls_at_his_belly_takes_no_hand_from_another_child_before_that_one_lets_go()
    {
        using Stage stage = OpenAtPytt();
        ScriptedFinger first = stage.Finger(), second = stage.Finger(1);
        first.Press(PlaceOf(Pytt.leftHandGo));
        first.MoveTo(new Vector2(700, 800), 0.4f);
        stage.Wait(0.5f);
        second.Press(PlaceOf(Pytt.Position));
        second.MoveTo(new Vector2(1250, 900), 0.4f);
        Assert.Equal(0, Vector2.Distance(first.Position, PlaceOf(Pytt.leftHandGo)), 20f);

        first.Release();
        stage.Wait(0.3f);
        Assert.Equal(0, Vector2.Distance(second.Position, PlaceOf(Pytt.leftHandGo)), 20f);
    }

    [Fact]
    public void A_childs_hand_that_rests_on_one_hand_leaves_the_other_one_free()
    {
        using Stage stage = OpenAtPytt();
        GameObject left = Pytt.leftHandGo, right = Pytt.rightHandGo;
        Vector3 hold = left.Position;
        stage.Finger(1).Press(PlaceOf(left));
        stage.Wait(1.2f);
        stage.Finger(1).MoveTo(PlaceOf(left) + new Vector2(25, 0), 0.1f);
        stage.Finger().Press(PlaceOf(right));
        Vector2 away = PlaceOf(right) + new Vector2(150, 100);
        stage.Finger().MoveTo(away, 0.3f);
        Assert.InRange(Vector2.Distance(away, PlaceOf(right)), 0, 20);
        Assert.True(Pytt.LeftHand.IsGrabbing);
        Assert.Equal(hold, left.Position);
    }

    [Fact]
    public void Each_climb_ends_in_the_nest_and_begins_anew_with_no_apples_and_a_taller_tree()
    {
        using Stage stage = OpenAtPytt();
        var kit = World.Scenes.Find<GameKit>()!;
        int first = Tree.height;
        foreach (int height in (int[])[first, first + 1])
        {
            var child = new PlayingChild(() => stage.Frame(), seed: height);
            Assert.True(child.PlayToTheEnd(), child.Report);
            stage.Wait(3);
            Assert.False(Game.Player.IsActive);
            stage.Tap(kit.again);
            stage.Wait(4);
            Assert.Equal((height, 0, "0"), (Tree.height, Game.GetScoreCount(), Game.scoreTxt.Text));
            Assert.True(Game.Player.IsActive && Pytt.LeftHand.IsGrabbing && Pytt.RightHand.IsGrabbing);
        }
    }

    [Fact]
    public void Whoever_hangs_on_one_hold_with_both_hands_is_shown_the_way_on()
    {
        using Stage stage = OpenAtPytt();
        GameObject left = Pytt.leftHandGo, right = Pytt.rightHandGo;
        stage.Drag(PlaceOf(left), PlaceOf(right));
        Assert.Equal(left.Position, right.Position);
        var child = new PlayingChild(() => stage.Frame());
        Assert.True(child.PlayToTheEnd(), child.Report);
    }

    [Fact]
    public void The_hand_also_leads_on_where_a_tall_tree_runs_sideways()
    {
        using Stage stage = OpenAtPytt();
        Chance.Seed(1);
        Tree.height = 9;
        Tree.GenerateTree();
        stage.Wait(0.5f);
        var child = new PlayingChild(() => stage.Frame());
        Assert.True(child.PlayToTheEnd(), child.Report);
    }

    /// <summary>Each move gets further, also from where a slip has put a hand.</summary>
    [Theory]
    [InlineData(6), InlineData(7), InlineData(9), InlineData(12), InlineData(16)]
    public void In_every_tree_the_hand_leads_from_hold_to_hold_up_to_the_nest(int height)
    {
        using Stage stage = OpenAtPytt();
        GuidingHand hand = World.Scenes.Find<GameKit>()!.hand;
        Tree.height = height;
        for (int seed = 0; seed < 60; seed++)
        {
            Chance.Seed(seed);
            Pytt.InitCharController();
            Tree.GenerateTree();
            stage.Frame();
            string tree = $"tree {seed}";
            for (GameObject? hold = null; hold?.Tag != "Finish";)
            {
                if (Chance.OneIn(4)) Hang(Chance.OneIn(2) ? Pytt.leftHandGo : Pytt.rightHandGo, AnyHold());
                float reached = Highest();
                Hint hint = Assert.NotNull(hand.Next);
                hold = hint.To!;
                Assert.True(Vector3.Distance(hint.What.Position with { Z = 0 }, hold.Position with { Z = 0 }) > 0.3f, tree);
                Hang(hint.What, hold);
                Assert.True(Highest() > reached, tree);
            }
        }

        static float Highest() => MathF.Max(Tree.Along(Pytt.leftHandGo.Position), Tree.Along(Pytt.rightHandGo.Position));

        static void Hang(GameObject hand, GameObject hold)
        {
            hand.Position = hold.Position with { Z = 0 };
            hand.Need<StretchyLimb>().HoldHere();
        }

        // Where both hands hang already, or below.
        static GameObject AnyHold() => Chance.Pick(World.Scenes.Active.Roots.SelectMany(root => root.SelfAndDescendants())
            .Where(thing => thing.Name.Contains("Grab") && thing.IsActiveInHierarchy && Tree.Along(thing.Position) <= Highest()).ToList());
    }

    [Fact]
    public void Who_listens_last_hears_first()
    {
        using Stage stage = new();
        var heard = new List<int>();
        var bell = new GameEvent();
        stage.Load(scene =>
        {
            for (int i = 0; i < 3; i++)
            {
                int number = i;
                scene.Add(new GameEventListener { Event = bell }).Response.AddListener(() => heard.Add(number));
            }
        });
        stage.Frame();
        bell.Raise();
        Assert.Equal([2, 1, 0], heard);
    }

    /// <summary>Where the trunk leaves a piece's cell, in half units.</summary>
    static Point[] EndsOf(GameObject piece)
    {
        var sprite = piece.Need<SpriteRenderer>();
        Vector2 half = sprite.Sprite!.Size / 2;
        Vector2[] ends = sprite.Sprite.Name == "corner"
            ? [new(0, sprite.FlipY ? half.Y : -half.Y), new(sprite.FlipX ? half.X : -half.X, 0)]
            : [new(0, half.Y), new(0, -half.Y)];
        return Array.ConvertAll(ends, end =>
        {
            Vector3 place = piece.ToWorld(new Vector3(end, 0)) * 2;
            return new Point((int)MathF.Round(place.X), (int)MathF.Round(place.Y));
        });
    }

    /// <summary>When the camera has come down from the nest.</summary>
    static Stage OpenAtPytt()
    {
        Stage stage = Stage.Open<ClimbingScene>();
        stage.Wait(4);
        return stage;
    }

    static Vector2 PlaceOf(GameObject thing) => PlaceOf(thing.Position);

    static Vector2 PlaceOf(Vector3 place)
    {
        Vector3 screen = Camera.Main!.WorldToScreen(place);
        return new Vector2(screen.X, screen.Y);
    }
}
