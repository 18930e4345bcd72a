namespace Pao.Games.Band;

/// <summary>A yard at night. Everybody sleeps, and three friends would so much like to play.</summary>
public sealed class BandScene : GameScene
{
    const float Size = 1.1f, SizeInHands = 0.85f, StemVolume = 0.5f, MasterVolume = 0.6f;

    /// <summary>The instruments stay in reach at the end.</summary>
    const float BesideTheStage = 7.3f;

    /// <summary>Who plays, and how much more their far arm bends.</summary>
    static readonly (string name, float bend)[] cast = [("eldur", 0), ("silke", 0), ("rassel", 18)];

    protected override string Drawing => "band.svg";

    protected override void SetUp(SceneBuilder scene, Artwork yard, GameKit kit)
    {
        var band = scene.Add(new BandGameManager
        {
            master = AddSource(scene, "master", MasterVolume),
            audio1 = AddSource(scene, "audio1", StemVolume),
            audio2 = AddSource(scene, "audio2", StemVolume),
            audio3 = AddSource(scene, "audio3", StemVolume),
            instrument1_Clips = Parts(scene, 0),
            instrument2_Clips = Parts(scene, 1),
            instrument3_Clips = Parts(scene, 2),
        });
        (band.master.Clip, band.master.PlayOnAwake) = (scene.Sound("master"), true);
        for (int i = 0; i < cast.Length; i++) band.musicians.Add(AddMusician(scene, yard, band, i));
        for (int i = 0; i < Playing.States.Length; i++) AddInstrument(scene, yard, band, i);

        var evening = scene.Add(new Evening
        {
            kit = kit,
            band = band,
            invitation = scene.Sound("we-play"),
            moon = yard.Piece("moon"),
            moonAsleep = yard.Piece("moon-asleep"),
            moonAwake = yard.Piece("moon-awake"),
            snore = scene.Sound("snore"),
            hooray = scene.Sound("hooray"),
        });
        evening.moon.OnTap(evening, e => e.TapMoon());
        for (int i = 1; i <= 5; i++)
        {
            var neighbour = yard.Piece($"window-{i}").AddOnTap(new Neighbour
            {
                shutters = scene.Sound("shutters"),
                snore = scene.Sound("snore"),
                hooray = scene.Sound("hooray"),
            }, n => n.Answer());
            neighbour.Learn(i);
            evening.neighbours.Add(neighbour);
        }
        kit.buttonsAt.X = BesideTheStage;
        kit.OnSeen.Add(evening, e => e.Begin());
        kit.again.OnTap(evening, e => e.Begin());
    }

    static AudioSource AddSource(SceneBuilder scene, string name, float volume) =>
        scene.Add(name).Add(new AudioSource { Loop = true, Volume = volume });

    static List<Clip> Parts(SceneBuilder scene, int instrument) =>
        [.. Enumerable.Range(1, cast.Length).Select(musician => scene.Sound($"{Playing.States[instrument]}-{musician}"))];

    static MusicianManager AddMusician(SceneBuilder scene, Artwork yard, BandGameManager band, int index)
    {
        Character character = scene.Character(cast[index].name, yard.Piece($"place-{index + 1}"));
        character.GameObject.LocalScale = new Vector3(Size, Size, 1);
        character.GameObject.Add<TouchArea>();
        Playing.Teach(character.Need<Animator>(), cast[index].bend);

        GameObject hands = scene.Add("hands", character.Piece("body"));
        hands.Position = (character.Piece("arm-near").Position + character.Piece("arm-far").Position) / 2 - new Vector3(0, 0.45f, 0);
        hands.LocalScale = new Vector3(SizeInHands / hands.WorldMatrix.Right.Length());
        GameObject held = scene.Add("held", hands), bow = scene.Add("bow", hands);
        bow.LocalAngle = 75;
        bow.Add(new SpriteRenderer { Sprite = yard.Piece("bow").Need<SpriteRenderer>().Sprite });
        bow.IsActive = false;
        return character.GameObject.Add(new MusicianManager
        {
            id = index + 1,
            band = band,
            character = character,
            bow = bow,
            held = held.Add<SpriteRenderer>(),
            instruments = [.. Playing.States.Select(name => yard.Piece(name).Need<SpriteRenderer>().Sprite!)],
        });
    }

    static void AddInstrument(SceneBuilder scene, Artwork yard, BandGameManager band, int number)
    {
        GameObject piece = yard.Piece(Playing.States[number]);
        var instrument = piece.Add(new InstrumentManager
        {
            instrumentId = number,
            band = band,
            voice = piece.AddSound(scene.Sound(piece.Name)),
        });
        piece.OnPress(instrument, i => i.Sound()).OnDragStart(instrument, (i, _) => i.DragStart())
            .OnDrag(instrument, (i, gesture) => i.Drag(gesture)).OnDragEnd(instrument, (i, _) => i.DragEnd());

        GameObject copy = scene.Add($"{piece.Name} in a hand");
        copy.IsActive = false;
        copy.Add(new SpriteRenderer { Sprite = piece.Need<SpriteRenderer>().Sprite, SortingOrder = 10 });
        copy.Add(new DraggableInstrumentManager { instrumentId = number, band = band });
        band.instrumentPrefabs.Add(copy);
    }
}
