namespace Pao.Games.Letters;

/// <summary>Under the blanket, by the light of a torch: the page of one letter.</summary>
public sealed class LettersTracingScene : GameScene
{
    static readonly Vector3 letterPage = new(-3.5f, 0.78f, 0), picturePage = new(3.6f, 0.2f, 0);
    static readonly Color dusk = new(58, 42, 68, 0);

    protected override string Drawing => "tracing.svg";

    protected override void SetUp(SceneBuilder scene, Artwork book, GameKit kit)
    {
        foreach (string piece in (string[])["jar", "jar-paint", "jar-front"]) book.Piece(piece).Need<SpriteRenderer>().SortingOrder = 1;
        ButtonLabel previous = AddLabel("previous", "Previous button"), next = AddLabel("next", "Next button");
        GameObject letters = At("Letters", letterPage), pictures = At("Reward", picturePage);
        var voice = scene.Add(new LetterPronouncer { folder = scene.File("voices") });
        scene.Add<AudioSources>();
        scene.Add(new EscapeEvent { sceneName = "LettersPick" });
        Cake cake = Cake.Build(scene);

        PathTracer tracer = scene.Add<PathTracer>();
        GameObject holder = At("Snail", letterPage);
        var snail = holder.Add(new Snail { pathTracer = tracer, shell = AddSnail(holder) });
        var manager = scene.Add(new GameManager
        {
            kit = kit,
            pathTracer = tracer,
            pronouncer = voice,
            snail = snail,
            cake = cake,
            shapeParent = letters,
            RewardContainer = pictures,
            prevBtn = previous,
            nextBtn = next,
            shelf = book.Piece("shelf"),
            writeText = scene.Add("word", book.Piece("words")),
            progress = Progress.Build(scene, book, kit),
            CompleteSFX = Sparks.Build(scene, "CompleteSFX", kit),
            area = scene.Add("White area").Add(new SpriteRenderer
            {
                Sprite = new Sprite { Texture = Texture.White, Size = new Vector2(22, 13) },
                Color = dusk,
                SortingOrder = 20,
            }),
            beam = book.Piece("beam"),
            turningSFX = scene.Sound("page"),
            wrongSFX = scene.Sound("here"),
            lockedSFX = scene.Sound("here"),
        }, m => (m.beam.Need<SpriteRenderer>().SortingOrder, m.beam.IsActive) = (25, false));

        Reward.Prepare(this, Alphabet.Letters[Level]);
        kit.OnSeen.Add(manager, m => m.Begin());
        previous.GameObject.ShrinkOnPress().OnTap(manager, m => m.PreviousShape()).Add<OnlyTapped>(); // Strokes begin beside it.
        next.GameObject.ShrinkOnPress().OnTap(manager, m => m.NextShape());
        book.Piece("words").OnTap(manager, m => m.SpellWord());
        book.Piece("shelf").ShrinkOnPress().OnTap(manager, m => m.BackForTracing()).Add<OnlyTapped>();
        pictures.OnTap(manager, m => m.TapReward());
        pictures.OnDragStart(manager, (m, _) => m.BeginDragOnReward()).OnDrag(manager, (m, gesture) => m.DragOnReward(gesture));
        GameObject margin = At("Right page", picturePage + Vector3.UnitZ);
        margin.Add(new TouchArea { Area = new RectF(-3.1f, -4.2f, 6.2f, 8) });
        margin.Tickles(scene.Sound("page"), 0); // Only paper rustles there, under a palm, too.
        foreach (GameObject part in (GameObject[])[margin, pictures]) part.OnDragEnd(manager, (m, gesture) => m.TurnPage(gesture));
        SoundShelf.Fill(scene, pictures, "rewards/sounds");
        ParticleSystem stars = Sparks.Build(scene, "picture-sparks", kit);
        stars.GameObject.SetParent(pictures, keepWorldPlace: false);
        (stars.Duration, stars.Rate, stars.Area, stars.Size, stars.SortingOrder) = (0.4f, 40, new Vector2(4, 4), (0.3f, 0.6f), 31);

        var notes = scene.Add(new StrokeNotes
        {
            pathTracer = tracer,
            notes = [.. Enumerable.Range(1, StrokeNotes.Count).Select(i => scene.Sound($"stroke-{i}"))],
        });
        tracer.OnPathStarted.Add(notes, n => n.PlayStartLetterSFX());
        tracer.OnPathSuccess.Add(notes, n => n.PlayCorrectSFX());
        tracer.OnPathStarted.Add(manager, m => m.PathTracingStarted());
        tracer.OnShapeCompleted.Add(manager, m => m.ShapeCompleted());
        tracer.OnReleased.Add(manager, m => m.ShowStroke());
        tracer.OnPathFail.Add(manager, m => m.PathFailed());
        foreach (SceneEvent missed in (SceneEvent[])[tracer.OnPathFail, tracer.OnPathMissed])
        {
            missed.Add(snail, s => s.Call());
            missed.Add(manager, m => m.PlayWrongSFX());
        }
        manager.progress.OnAnimationComplete.Add(manager, m => m.ProgressAnimationComplete());
        cake.OnEaten.Add(manager, m => m.HideCakeReward());

        var timer = scene.Add<Timer>();
        tracer.OnShapeCompleted.Add(timer, t => t.Stop());
        manager.OnShapeTransitionEnds.Add(timer, t => t.Reset());
        DeveloperCorner.Build(scene, new LetterCheats { pathTracer = tracer, timer = timer });

        ButtonLabel AddLabel(string piece, string name)
        {
            GameObject button = book.Piece(piece);
            button.Name = name;
            return button.Add(new ButtonLabel { label = scene.Add("label", button) });
        }

        GameObject At(string name, Vector3 place)
        {
            GameObject made = scene.Add(name);
            made.LocalPosition = place;
            return made;
        }

        SpriteRenderer AddSnail(GameObject holder)
        {
            GameObject snail = book.Piece("snail");
            snail.SetParent(holder, keepWorldPlace: false);
            snail.LocalPosition = Vector3.Zero;
            snail.PutAt(8);
            return book.Piece("snail-shell").Need<SpriteRenderer>();
        }
    }
}
