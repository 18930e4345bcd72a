namespace Pao.Tests;

public sealed class PlayingChildTests : IDisposable
{
    /// <summary>Asks for one move of each kind: a fly to tap, a horn to hold, a piece for its gap, and a line to trace.</summary>
    sealed class Lesson : Component
    {
        static readonly Vector3[] line = [new(4, -3, 0), new(4, 0, 0), new(6, 2, 0)];

        public GameKit kit = null!;
        public GameObject fly = null!, horn = null!, piece = null!, gap = null!, pen = null!;

        int traced;

        public int Learnt { get; private set; }

        public void Reach(int step)
        {
            if (step != Learnt) return;
            if (++Learnt == 4) kit.Finish(kit.again);
        }

        protected override void Start() => kit.hand.Shows(() => Learnt switch
        {
            0 => new Hint(fly),
            1 => new Hint(horn) { Rest = 1.5f },
            2 => new Hint(piece, gap),
            3 => new Hint(pen) { Along = line },
            _ => null,
        });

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
            if (Vector3.Distance(piece.Position, gap.Position) < 0.5f) Reach(2);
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
            });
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
}
