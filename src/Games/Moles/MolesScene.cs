namespace Pao.Games.Moles;

/// <summary>
/// The wind has blown a hat shop over the meadow, and now all moles wear hats, which they can't stand. Below their hills is the hall
/// where they sing as soon as they are rid of them.
/// </summary>
public sealed class MolesScene : GameScene
{
    /// <summary>Orders of drawing: the second row of moles, the hills before it, and all that flies.</summary>
    const int SecondRow = 1, SecondHills = 2;

    public const int InFront = 3;

    const int Holes = 7, FirstRow = 3, Faces = 7, Hats = 8;

    /// <summary>Each hole has its own.</summary>
    public const int Notes = Holes;

    /// <summary>The drawing is two screens high: the upper half is the meadow, the lower half the hall.</summary>
    const float HalfHeight = Screen.Height / 2 / Screen.UnitsPerWorldUnit;

    static readonly Vector3 underground = new(0, -3.4f, 0);

    protected override string Drawing => "moles.svg";

    protected override void SetUp(SceneBuilder scene, Artwork place, GameKit kit)
    {
        place.LocalPosition = new Vector3(0, -HalfHeight, 0);
        Sprite[] hats = [.. Enumerable.Range(1, Hats).Select(i => scene.Sprite("cast.svg", $"hat-{i}"))];
        var clock = FillingClock.Build(scene);
        clock.Position = new Vector3(8.2f, 4.1f, 0);
        clock.LocalScale = new Vector3(0.36f);

        var game = place.Piece("holes").Add<WhackAMoleController>(g =>
        {
            g.moleSprites = [.. Enumerable.Range(1, Faces).Select(i => scene.Sprite("cast.svg", $"face-{i}"))];
            g.countdownNumbers = [.. new[] { 3, 2, 1 }.Select(i => AddPicture(scene, $"count-{i}"))];
            (g.countDownSound, g.countDownEndSound, g.endSound) = (scene.Sound("countdown"), scene.Sound("begin"), scene.Sound("end"));
            (g.clock, g.playAgainButton) = (clock, place.Piece("play-again"));
        });
        game.GameObject.IsActive = false;
        AddMoles(scene, place, hats);
        WhackAMoleIntro intro = AddIntro(scene, kit, game);
        game.end = Concert.Build(scene, place, kit, game, hats);
        game.shop = HatShop.Build(scene, kit, game, hats);

        scene.Add<Band>(band =>
        {
            band.game = game;
            AudioSource source = band.Need<AudioSource>();
            (source.Clip, source.Loop, source.Volume) = (scene.Sound("band"), true, 0.6f);
        });
        place.Prop("moon", null, Acts.Smile);
        place.Prop("shop", null, Acts.Tumble);
        kit.hand.Shows(() =>
            intro.IsTelling ? new Hint(intro.introAnim.GameObject)
            : game.FindUp() is { } mole ? new Hint(mole.GameObject)
            : kit.IsOver ? new Hint(game.ButtonAtEnd) : null);
    }

    static void AddMoles(SceneBuilder scene, Artwork place, Sprite[] hats)
    {
        GameObject notes = AddNotes(scene);
        Sprite singing = scene.Sprite("cast.svg", "singing");
        for (int i = 1; i <= Holes; i++)
        {
            bool isBehind = i <= FirstRow;
            GameObject body = scene.Add("Mole", place.Piece($"hole-{i}")), song = scene.Add("song", body);
            song.Add<SpriteRenderer>(r => r.Sprite = singing);
            var hat = scene.Add("hat", body).Add<Hat>(h => (h.hats, h.whirl) = (hats, scene.Sound("hat")));
            hat.LocalPosition = new Vector3(0, 1.78f, 0);
            var mole = body.Add<Mole>(m =>
            {
                m.undergroundPos = underground;
                m.hitParticle = notes;
                m.hat = hat;
                m.song = song;
                m.notes = [scene.Sound($"note-{i}")];
                (m.goUpSound, m.missSound, m.tapMissSound) = (scene.Sound("up"), scene.Sound("grumble"), scene.Sound("soil"));
            });
            BoxCollider2D area = body.Need<BoxCollider2D>();
            (area.Size, area.Offset, area.IsTrigger) = (new Vector2(2.5f, 3.3f), new Vector2(0, 1.5f), true);
            body.OnTap(mole, m => m.GoUnderground());
            body.LocalPosition = underground;

            GameObject hill = place.Piece($"mound-{i}").AddOnTap<Molehill>(h => h.Tap(), h => h.mole = mole).GameObject;
            body.PutAt(isBehind ? 0 : SecondRow);
            hill.PutAt(isBehind ? 0 : SecondHills);
        }
        place.Piece("soil").PutAt(SecondHills);
    }

    static WhackAMoleIntro AddIntro(SceneBuilder scene, GameKit kit, WhackAMoleController game)
    {
        Artwork layer = scene.Draw("intro.svg");
        SoundShelf.Fill(scene, layer.GameObject);
        layer.GameObject.PutAt(InFront);
        GameObject sufferer = layer.Piece("sufferer");
        sufferer.Add<Noises>();
        sufferer.Add<Animator>(a =>
        {
            a.Parameter(WhackAMoleIntro.SpeechOver);
            a.State(Acts.Struggle.Name, Acts.Struggle).To(Acts.Relief.Name).When(WhackAMoleIntro.SpeechOver).Fade(0.1f);
            a.State(Acts.Relief.Name, Acts.Relief).To(WhackAMoleIntro.Idle).AtEnd();
            a.State(WhackAMoleIntro.Idle);
        });
        var intro = layer.GameObject.Add<WhackAMoleIntro>(i =>
        {
            (i.blurImage, i.introAnim) = (layer.Piece("blur-image").Need<SpriteRenderer>(), sufferer.Need<Animator>());
            (i.wamController, i.skipButton, i.introNarration) = (game, layer.Piece("skip"), scene.Sound("moles-hats"));
            i.complaint = scene.Sound("grumble");
            i.Enabled = false;
        });
        intro.skipButton.ShrinkOnPress().OnTap(intro, i => i.SkipIntro());
        sufferer.OnTap(intro, i => i.Knock());
        kit.OnSeen.Add(intro, i => i.Enabled = true);
        return intro;
    }

    static GameObject AddPicture(SceneBuilder scene, string piece)
    {
        GameObject picture = scene.Add(piece);
        picture.Add<SpriteRenderer>(r => (r.Sprite, r.SortingOrder) = (scene.Sprite("cast.svg", piece), InFront));
        picture.IsActive = false;
        return picture;
    }

    static GameObject AddNotes(SceneBuilder scene)
    {
        GameObject notes = scene.Add("notes");
        notes.IsActive = false;
        Concert.Fly(scene, notes.Add<ParticleSystem>(p => (p.Rate, p.Burst, p.Loops) = (0, 6, false)));
        return notes;
    }
}
