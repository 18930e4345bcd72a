namespace Pao.Tests;

public sealed class PlayingChildTests : IDisposable
{
    /// <summary>What a game may do to a child who plays clumsily.</summary>
    public enum Flaw
    {
        None, CountsEachTap, MissesSomeAcorns, DropsPiece, LeavesPieceAsleep, CoversFly, LogsAnError, IgnoresHorn, LosesButton, Sulks,
    }

    /// <summary>Asks for one move of each kind: a fly to tap, a horn to hold, a piece for its gap, and a line to trace.</summary>
    sealed class Lesson : Component
    {
        static readonly Vector3[] line = [new(4, -3, 0), new(4, 0, 0), new(6, 2, 0)];

        public GameKit kit = null!;
        public GameObject fly = null!, horn = null!, piece = null!, gap = null!, pen = null!, pane = null!;
        public Flaw flaw;

        int traced, sulks;
        Vector3 home;

        public int Learnt { get; private set; }

        public void Reach(int step)
        {
            if (step == 0 && flaw == Flaw.CountsEachTap) kit.acorns.Add();
            if (step == 0 && flaw == Flaw.LogsAnError) Log.Error("The fly was not ready.");
            if (step != Learnt || step == 1 && flaw == Flaw.IgnoresHorn) return;
            if (++Learnt == 4) kit.Finish(kit.again);
            if (Learnt == 4 && flaw == Flaw.LosesButton) kit.again.Need<TouchEvents>().OnTap.Clear();
        }

        public void Begin()
        {
            (Learnt, piece.Position) = (0, home);
            pane.IsActive = flaw == Flaw.CoversFly;
            if (flaw is Flaw.CountsEachTap or Flaw.MissesSomeAcorns) kit.acorns.Begin(9);
        }

        protected override void Start()
        {
            home = piece.Position;
            Begin();
            kit.hand.Shows(() => Learnt switch
            {
                0 => new Hint(fly),
                1 => new Hint(horn) { Rest = 1.5f },
                2 => new Hint(piece, gap),
                3 => new Hint(pen) { Along = line },
                _ => null,
            });
        }

        protected override void OnEnable()
        {
            Gestures.TouchHeld += Hold;
            Gestures.TouchUp += LetGo;
        }

        protected override void Update() => fly.Position = new Vector3(7 * MathF.Sin((float)Time.Now), 3, 0);

        void Hold(Gesture gesture)
        {
            if (gesture.Picked == horn && gesture.Duration > 1.4f) Reach(1);
            if (gesture.Picked == pen && traced < line.Length && Vector3.Distance(gesture.WorldPoint(10), line[traced]) < 0.4f) traced++;
        }

        void LetGo(Gesture gesture)
        {
            float beside = Vector3.Distance(piece.Position, gap.Position);
            if (flaw == Flaw.Sulks && gesture.Picked == piece && (beside >= 0.5f || sulks > 0))
            {
                sulks = beside < 0.5f ? sulks - 1 : 3; // it flies home, and wants to be asked often now
                piece.Position = home;
                return;
            }
            if (beside < 0.5f) Reach(2);
            else if (gesture.Picked == piece && flaw == Flaw.DropsPiece) piece.Position -= new Vector3(0, 20, 0);
            else if (beside < 2 && flaw == Flaw.LeavesPieceAsleep) piece.Position = gap.Position;
            if (traced == line.Length) Reach(3);
            traced = 0;
        }
    }

    sealed class School : GameScene
    {
        protected override string Drawing => AppFiles.PathOf("Shell", "Games", "kit.svg");

        protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
        {
            var lesson = scene.Add(new Lesson
            {
                kit = kit,
                fly = scene.AddPatch("fly", 900, 800, 150, 150),
                horn = scene.AddPatch("horn", 300, 300, 200, 200),
                piece = scene.AddPatch("piece", 600, 300, 150, 150),
                gap = scene.Add("gap"),
                pen = scene.AddPatch("pen", 1285, 165, 150, 150),
                pane = scene.AddPatch("pane", 0, 740, 1920, 200),
            });
            lesson.pane.Position -= new Vector3(0, 0, 1);
            lesson.pane.Add<TouchArea>();
            kit.again.OnTap(lesson, l => l.Begin());
            lesson.fly.OnTap(lesson, l => l.Reach(0));
            lesson.piece.Add<Draggable>();
        }
    }

    readonly Stage stage = Stage.Open<School>();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void It_taps_what_flies_holds_drags_and_traces(int seed)
    {
        var child = new PlayingChild(() => stage.Frame(), seed);
        Assert.True(child.PlayToTheEnd(), child.Report);
        Assert.Equal(4, World.Scenes.Find<Lesson>()!.Learnt);
    }

    [Fact]
    public void What_is_won_while_it_hesitates_is_looked_at_first()
    {
        GameKit kit = World.Scenes.Find<GameKit>()!;
        for (int seed = 0; seed < 60; seed++)
        {
            kit.Choose();
            int frame = 0;
            var child = new PlayingChild(() =>
            {
                if (frame++ == 2) kit.Finish(kit.again);
                stage.Frame();
            }, seed);
            Assert.True(child.PlayToTheEnd(), child.Report);
            Assert.True(kit.IsOver, $"With seed {seed} it began again.");
        }
    }

    [Fact]
    public void It_says_what_keeps_it_from_the_end()
    {
        World.Scenes.Find<Lesson>()!.fly.Need<TouchArea>().Enabled = false;
        var child = new PlayingChild(() => stage.Frame());
        Assert.False(child.PlayToTheEnd());
        Assert.Contains("fly", child.Report);
    }

    [Fact]
    public void It_waits_for_what_is_still_outside_the_screen()
    {
        var lesson = World.Scenes.Find<Lesson>()!;
        Vector3 home = lesson.horn.Position;
        lesson.horn.Position = home with { Y = 7 };
        var child = new PlayingChild(() => stage.Frame());
        child.Play(moves: 20);
        Assert.Equal(1, lesson.Learnt);
        lesson.horn.Position = home;
        Assert.True(child.PlayToTheEnd(), child.Report);
    }

    [Theory]
    [InlineData(Flaw.None, "played to the end")]
    [InlineData(Flaw.CountsEachTap, "fly counted 3 times")]
    [InlineData(Flaw.MissesSomeAcorns, "won with 0 of 9 acorns")]
    [InlineData(Flaw.DropsPiece, "piece is asked for, but out of reach")]
    [InlineData(Flaw.LeavesPieceAsleep, "no way to go")]
    [InlineData(Flaw.CoversFly, "pane takes the touch")]
    [InlineData(Flaw.LogsAnError, "an error was logged")]
    [InlineData(Flaw.IgnoresHorn, "nothing comes of it")]
    [InlineData(Flaw.LosesButton, "again is offered, but doesn't answer")]
    [InlineData(Flaw.Sulks, "after a slip the right move doesn't work")]
    public void A_clumsy_child_finds_what_a_game_cannot_bear(Flaw flaw, string report)
    {
        var lesson = World.Scenes.Find<Lesson>()!;
        lesson.flaw = flaw;
        List<string> reports = [];
        for (int seed = 1; seed <= 8; seed++)
        {
            lesson.kit.Choose();
            lesson.Begin();
            var child = new PlayingChild(() => stage.Frame(), seed) { IsClumsy = true };
            Assert.True(flaw != Flaw.None || child.PlayToTheEnd(), child.Report);
            if (flaw != Flaw.None) child.PlayToTheEnd();
            reports.Add(child.Report);
        }
        Assert.True(reports.Exists(found => found.Contains(report)), string.Join('\n', reports));
        Assert.Equal(flaw == Flaw.LogsAnError, stage.TakeErrors().Length > 0);
    }
}
