/*
 * Builds the hall and connects its parts. WhackAMoleEnd is given the choir's animator, the sounds,
 * the label and the fireworks, and its events drive the rest: a count puts a hat on the bird, and
 * the end of the song lets the kit celebrate. The Conductor watches the same object to know when
 * to dance. Fly sets up the rising notes for any particle system handed to it.
 */
namespace Pao.Games.Moles;

/// <summary>
/// The hall below the meadow: a choir of moles, a bird who leads it and has to wear the hats, and a lamp with their number.
/// </summary>
static class Concert
{
    /// <summary>Where the bird stands, counted from half a screen above the drawing's middle.</summary>
    const float Floor = 1490;

    static readonly Color ink = new(0x8B, 0x56, 0x40);

    /// <summary>
    /// The drawing must contain the pieces named here, such as choir, score and play-again; the
    /// hats are the pictures that the bird's tower picks from.
    /// </summary>
    public static WhackAMoleEnd Build(SceneBuilder scene, Artwork place, GameKit kit, WhackAMoleController game, Sprite[] hats)
    {
        GameObject choir = place.Piece("choir"), paper = scene.Add("number", place.Piece("score"));
        choir.Add<Animator>(a =>
        {
            const string Rest = "rest", Music = "musicPlaying", Talk = "narratorTalking";
            a.Parameter(Music);
            a.Parameter(Talk);
            // Song and listening both lead only to rest, so changing from one to the other passes
            // through it. Each lasts as long as its parameter is set.
            AnimatorState rest = a.State(Rest);
            rest.To(Acts.Sing.Name).When(Music).Fade(0.2f);
            rest.To(Acts.Listen.Name).When(Talk).Fade(0.3f);
            a.State(Acts.Sing.Name, Acts.Sing).To(Rest).Unless(Music).Fade(0.2f);
            a.State(Acts.Listen.Name, Acts.Listen).To(Rest).Unless(Talk).Fade(0.3f);
        });
        paper.Add<Canvas>();

        Character bird = scene.Friend("tirra", 330, Floor, place.GameObject);
        var end = scene.Add(new WhackAMoleEnd
        {
            contr = game,
            bird = bird,
            playAgainButton = game.playAgainButton,
            endAnimator = choir.Need<Animator>(),
            songs = [scene.Sound("little-star"), scene.Sound("brother-jakob"), scene.Sound("sleeping-bear")],
            goodScoreSound = scene.Sound("applause"),
            zeroScoreSound = scene.Sound("giggle"),
            scoreCounterSound = scene.Sound("count"),
            afterSongLine = scene.Sound("moles-more"),
            afterAllLine = scene.Sound("moles-all"),
            scoreAudioSource = scene.Add("clicks").Add<AudioSource>(),
            scoreText = scene.Add("score text", paper).Add(new Label { FontSize = 130, Color = ink, IsTouchTarget = false }),
            particleSystems = AddFireworks(scene, place),
        }, e => e.scoreText.Rect.Size = new Vector2(260, 200));

        scene.Add(new Conductor { concert = end, bird = bird });
        // Hats become children of this piece, so they move along with the bird.
        var tower = bird.Piece("hat").Add(new HatTower { hats = hats });
        end.OnCounted.Add(tower, t => t.Add());
        end.OnSongOver.Add(kit, k => k.Celebrate());
        // One tap does all three. Without Clear, the hats of the next game would be piled on those
        // of the last.
        game.playAgainButton.OnTap(game, g => g.PlayAgain()).OnTap(tower, t => t.Clear()).OnTap(kit, k => k.Choose());

        // Singer 1 chirps note 1 and singer 7 note 7, so together they make a row of notes to play
        // on.
        for (int i = 1; i <= Acts.Singers; i++) place.Prop($"singer-{i}", null, Acts.Chirp(i));
        // The three lamps sound notes 2, 4 and 6.
        for (int i = 1; i <= 3; i++) place.Prop($"lamp-{i}", null, Acts.Glow(2 * i));
        return end;
    }

    /// <summary>Lets coloured notes rise.</summary>
    public static void Fly(SceneBuilder scene, ParticleSystem p)
    {
        (p.Sprite, p.SortingOrder) = (scene.Sprite("cast.svg", "note"), MolesScene.InFront);
        p.Colors = [new(255, 224, 143), new(250, 208, 192), new(169, 214, 196), new(255, 247, 230)];
        p.Speed = (4, 7);
        // In degrees around 90, which is straight up, so notes spread by up to 35 to either side.
        p.Direction = (55, 125);
        p.Gravity = 2;
        p.Drag = 0.8f;
        p.Lifetime = (1, 1.7f);
        p.Size = (0.7f, 1.2f);
        p.Angle = (-20, 20);
        p.SizeOverLife = [0.4f, 1, 1];
        // Notes fade to nothing by the end of their life instead of vanishing at once.
        p.AlphaOverLife = [1, 1, 0];
    }

    static GameObject AddFireworks(SceneBuilder scene, Artwork place)
    {
        // Hung beside the button rather than under it, so hiding or scaling the button leaves the
        // fountains alone.
        GameObject fireworks = scene.Add("fireworks", place.Piece("play-again").Parent);
        foreach (float x in (float[])[-5.5f, 0, 5.5f])
        {
            GameObject fountain = scene.Add("fountain", fireworks);
            fountain.LocalPosition = new Vector3(x, -8.6f, 0);
            // They wait to be started; their common parent goes to WhackAMoleEnd as
            // particleSystems.
            Fly(scene, fountain.Add(new ParticleSystem { Rate = 4, PlaysByItself = false }));
        }
        return fireworks;
    }
}
