/*
 * Builds the flamingo, her glass and the bubbles, and wires them together. A tap on bird or glass
 * goes to the drinker, which sends the Drink trigger to both animators and the Blow trigger to the
 * bird. From then on the clips keep time: drink and blow call the drinker's methods, and refill
 * tells the glass that it is full again. The bird goes from pale through drinking to orange and
 * through blowing back to pale, which matches the drinker's own alternation beginning with a
 * drink.
 */
namespace Pao.Rooms.LivingRoom;

/// <summary>
/// A flamingo drinks carrot juice through a straw and turns orange, from the beak down. Blowing bubbles makes her pale again.
/// </summary>
static class Flamingo
{
    static readonly Animation pale = new Animation("pale").Breathe();

    /// <summary>
    /// The four carrot parts are shown here because the colour has to last after the drink clip,
    /// which faded them in, is over.
    /// </summary>
    static readonly Animation orange = new Animation("orange").Breathe()
        .Show("carrot-face", (0, true)).Show("carrot-high", (0, true)).Show("carrot-low", (0, true)).Show("carrot-body", (0, true));

    /// <summary>
    /// The shaking is stopped first because a drink can interrupt the blowing before its own stop
    /// at 2.5. Otherwise Blows would stay set and the refilled glass would start to bubble. The
    /// refill is asked for at 2.9, when the glass has long been drained, at 1.9.
    /// </summary>
    static readonly Animation drink = new Animation("drink")
        .At(0, nameof(CharacterDrinksController.StopJuiceShake)).At(0.05f, nameof(CharacterDrinksController.PlayDrinkSound))
        .At(2.5f, nameof(CharacterDrinksController.PlayAfterDrinkSound)).At(2.9f, nameof(CharacterDrinksController.RefillJuice))
        .Rotate("bird-head", (0, 0), (0.2f, -7), (2, -7), (2.3f, 22, Ease.OutBack), (2.6f, -4), (3, 0))
        .Scale("bird-eyes", Axis.Y, (0, 1), (0.2f, 0.3f), (2, 0.3f), (2.3f, 1.3f), (3, 1))
        .Gulp(0.35f, 0.85f, 1.35f)
        .Blush("carrot-face", 0.5f).Blush("carrot-high", 0.9f).Blush("carrot-low", 1.3f).Blush("carrot-body", 1.7f)
        .Rotate("bird-trunk", (2.3f, 0), (2.5f, 4), (2.65f, -5), (2.9f, 0))
        .Hop("", 2.4f, 2.7f, 0.2f)
        // Under the wing she keeps the next carrot.
        .Rotate("bird-wing", (2.3f, 0), (2.45f, -30), (2.6f, 0), (2.85f, -50, Ease.OutBack), (3.2f, -45), (3.5f, 0));

    /// <summary>
    /// The cheek is full at 0.35, before shaking and bubbles begin at 0.45. The colour leaves from
    /// the body up to the face, the reverse of drinking, and is gone at 2.4.
    /// </summary>
    static readonly Animation blow = new Animation("blow")
        .At(0.45f, nameof(CharacterDrinksController.StartJuiceShake)).At(0.45f, nameof(CharacterDrinksController.StartBubbleGenerate))
        .At(2.5f, nameof(CharacterDrinksController.StopJuiceShake))
        .Rotate("bird-neck", (0, 0), (0.35f, 7), (0.5f, -2), (2.4f, -2), (2.7f, 0))
        .Rotate("bird-head", (0, 0), (0.35f, 8), (0.5f, -6), (2.4f, -6), (2.7f, 0))
        .Scale("bird-cheek", (0, 1), (0.35f, 2.2f), (0.6f, 2), (1, 2.4f), (1.4f, 2), (1.8f, 2.3f), (2.4f, 1.6f), (2.7f, 1))
        .Scale("bird-eyes", Axis.Y, (0, 1), (0.4f, 0.3f), (2.4f, 0.3f), (2.6f, 1))
        .Scale("bird-trunk", Axis.Y, (0, 1), (0.35f, 1.05f), (2.4f, 0.96f), (2.7f, 1))
        .Pale("carrot-body", 0.5f).Pale("carrot-low", 1).Pale("carrot-high", 1.5f).Pale("carrot-face", 1.9f)
        .Rotate("bird-leg-up", (0, 0), (0.6f, 8), (1, -4), (1.4f, 8), (1.8f, -4), (2.6f, 0));

    /// <summary>
    /// Holds the level at which drain ends and refill begins, so the juice doesn't jump between the
    /// states.
    /// </summary>
    static readonly Animation empty = new Animation("empty").Scale("juice", Axis.Y, (0, 0.02f));

    /// <summary>
    /// Three sinks with short rests between them, to go with the three gulps of the drink clip.
    /// </summary>
    static readonly Animation drain = new Animation("drain")
        .Scale("juice", Axis.Y, (0, 1), (0.3f, 1), (0.8f, 0.68f), (0.9f, 0.68f), (1.3f, 0.34f), (1.4f, 0.34f), (1.9f, 0.02f));

    /// <summary>
    /// Steady sideways movement and an eased rise and fall make the carrot fly in an arc. It plops
    /// in at 0.75, and from there the juice rises. The glass counts as full at 1.3, when the level
    /// has settled, so a new tap is taken about 4.2 seconds after the drink began.
    /// </summary>
    static readonly Animation refill = new Animation("refill")
        .Sound(0, "pop").Sound(0.75f, "carrot-plop").At(1.3f, nameof(CarrotJuiceController.ResetJuiceFull))
        .Show("refill", (0, true), (1.15f, false))
        .Move("refill", Axis.X, (0, 0), (0.55f, 1.68f, Ease.Linear))
        .Move("refill", Axis.Y, (0, 0), (0.35f, 2.1f, Ease.OutQuad), (0.75f, 0.7f, Ease.InQuad), (1.15f, 0.25f))
        .Rotate("refill", (0, 60), (0.55f, 360, Ease.Linear))
        .Scale("refill", (0, 0.3f), (0.2f, 1), (0.75f, 0.7f), (1.15f, 0.1f))
        .Scale("juice", Axis.Y, (0, 0.02f), (0.75f, 0.02f), (1, 1.12f, Ease.OutBack), (1.15f, 0.95f), (1.3f, 1))
        .Rotate("tumbler", (0.72f, 0), (0.8f, 5), (0.95f, -4), (1.1f, 0));

    static readonly Animation bubbling = new Animation("bubbling")
        .Rotate("", (0, 0), (0.05f, 2.5f), (0.15f, -2.5f), (0.2f, 0))
        .Scale("juice", Axis.Y, (0, 1), (0.07f, 1.06f), (0.13f, 0.96f), (0.2f, 1))
        .Loop();

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject glass = room.Piece("glass"), bird = room.Piece("bird");
        glass.Add<Noises>();
        glass.Add<CarrotJuiceController>();
        glass.Add<Animator>(a =>
        {
            AnimatorState full = a.State("Full");
            full.To("Drained").When("Drink");
            full.To("Bubbling").When("Blows").Fade(0.1f);
            // Two ways out: a drink taken in the middle of the blowing, or the end of the shaking.
            AnimatorState blown = a.State("Bubbling", bubbling);
            blown.To("Drained").When("Drink").Fade(0.1f);
            blown.To("Full").Unless("Blows").Fade(0.1f);
            a.State("Drained", drain).To("Empty");
            a.State("Empty", empty).To("Refilled").When("Refill");
            a.State("Refilled", refill).To("Full");
        });
        bird.Add<Animator>(a =>
        {
            a.State("Pale", pale).To("Drinking").When("Drink").Fade(0.1f);
            a.State("Drinking", drink).To("Orange").Fade(0.2f);
            a.State("Orange", orange).To("Blowing").When("Blow").Fade(0.1f);
            AnimatorState blowing = a.State("Blowing", blow);
            // Lets a tap break off the blowing. Without it the trigger would find no transition
            // here while the glass drains.
            blowing.To("Drinking").When("Drink").Fade(0.1f);
            blowing.To("Pale").Fade(0.2f);
        });

        Bubble bubble = room.Piece("bubble")
            .Add(new Bubble { popSounds = [scene.Sound("bubble-1"), scene.Sound("bubble-2"), scene.Sound("bubble-3")] });
        bubble.GameObject.OnTap(bubble, b => b.PopBubble());
        // They rise slowly and stay in the room.
        Rigidbody2D air = bubble.Need<Rigidbody2D>();
        (air.GravityScale, air.Drag) = (-0.008f, 0.3f);
        CharacterDrinksController drinker = bird.Add(new CharacterDrinksController
        {
            juice = glass,
            bubble = bubble,
            bubbleSpawn = room.Piece("bubbles"),
            drinkingSound = scene.Sound("juice-slurp"),
            afterDrinkSound = scene.Sound("juice-hiccup"),
            bubblingSound = scene.Sound("juice-bubbling"),
        });
        bird.OnTap(drinker, d => d.OnCharacterClicked());
        glass.OnTap(drinker, d => d.OnCharacterClicked());
    }

    /// <summary>
    /// The last keys equal the first, so the loop closes smoothly, with two taps of the foot on the
    /// way.
    /// </summary>
    static Animation Breathe(this Animation animation) => animation
        .Scale("bird-trunk", Axis.Y, (0, 1), (1.8f, 1.02f), (3.6f, 1))
        .Rotate("bird-leg-up", (0, 0), (1.2f, 0), (1.5f, 10), (1.8f, 0), (2.1f, 10), (2.4f, 0), (3.6f, 0))
        .Loop();

    /// <summary>A ball wanders down the throat.</summary>
    static Animation Gulp(this Animation animation, params float[] times)
    {
        var shown = new List<Key<bool>>();
        var way = new List<MoveKey>();
        // Times must rise by at least 0.42, the length of one gulp, or the keys would run into
        // each other: 0.35 ends at 0.77, before 0.85. The ball is hidden in between, so its way
        // back up isn't seen.
        foreach (float time in times)
        {
            shown.AddRange([(time, true), (time + 0.42f, false)]);
            way.AddRange([(time, 0, 0), (time + 0.1f, -0.18f, -0.3f), (time + 0.2f, 0.14f, -0.85f), (time + 0.3f, 0.5f, -1.35f),
                (time + 0.42f, 0, -1.84f)]);
        }
        return animation.Show("gulp", [.. shown]).Move("gulp", [.. way]);
    }

    /// <summary>
    /// The second key holds the part invisible until its time; without it the colour would creep in
    /// from the start. For 0.5 the part is fully orange at 1.
    /// </summary>
    static Animation Blush(this Animation animation, string part, float time) =>
        animation.Show(part, (0, true)).Fade(part, (0, 0), (time, 0), (time + 0.5f, 1));

    /// <summary>
    /// Mirrors Blush: full colour is held until the given time and is gone half a second later.
    /// </summary>
    static Animation Pale(this Animation animation, string part, float time) =>
        animation.Show(part, (0, true)).Fade(part, (0, 1), (time, 1), (time + 0.5f, 0));
}
