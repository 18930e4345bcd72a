/*
 * Builds the theatre from its drawing and wires the parts together. SetUp makes the machine before
 * the sheet, the guesser and the audience, which hold on to it, and gives it the sheet and the
 * guests afterwards. From then on taps drive it: the machine's animator brings a guest out and
 * takes them back, the sheet reports its steps as events, and the guesser and the audience answer
 * those. Props and guests share one small pattern, an animator made by Move and an
 * AnimationTrigger that sets it off.
 */
namespace Pao.Games.GuessTheCharacter;

/// <summary>A machine that was to dress everybody for the theatre mixes up their clothes, and hides them under a sheet.</summary>
public sealed class GuessTheCharacterScene : GameScene
{
    /// <summary>Pieces of the drawing, whose voices and names are sounds "ko", "ko-muffled" and "ko-named".</summary>
    static readonly string[] guests = ["ko", "tupp", "elefant", "groda", "gris", "katt"];

    protected override string Drawing => "theatre.svg";

    protected override void SetUp(SceneBuilder scene, Artwork theatre, GameKit kit)
    {
        scene.Add<EventManager>();
        scene.Add<AudioManager>();
        GuessTheCharacterController machine = AddMachine(scene, theatre);
        CharacterInteraction sheet = AddSheet(scene, theatre, machine);
        // Closes the circle: the sheet needs the machine when it is made, so the machine gets the
        // sheet only now.
        machine.characterInteraction = sheet;
        foreach (string guest in guests) machine.characters.Add(AddGuest(scene, theatre, guest));
        AddProps(scene, theatre);

        Guesser eldur = AddGuesser(scene, machine);
        sheet.OnFirstPeek.Add(eldur, e => e.Guess());
        sheet.OnVoice.Add(eldur, e => e.Listen());
        sheet.OnRevealed.Add(eldur, e => e.Wonder());

        var audience = theatre.Piece("row").Add(new Audience
        {
            kit = kit,
            machine = machine,
            host = eldur.self,
            lastWord = scene.Sound("guess-end"),
        });
        sheet.OnRevealed.Add(audience, a => a.NoteRevealed());
        theatre.Piece("machine").OnTap(audience, a => a.BeginAnew());

        StageCurtains.Hang(scene, kit);
        kit.OnSeen.Add(machine, m => m.OnEnterView());
        kit.OnSeen.Add(eldur, e => e.Ask());
        GameObject cloth = theatre.Piece("cloth"), body = theatre.Piece("machine");
        // The first answer that fits wins: nothing during the song, the machine when it can bring
        // somebody, else the cloth. The cloth has to wait until Produce has ended and the hem has
        // stopped rising.
        kit.hand.Shows(() => audience.IsSinging ? null : machine.IsReady ? new Hint(body)
            : sheet.IsInteractable && !machine.AnimatorIsPlaying() ? new Hint(cloth) : null);
    }

    static GuessTheCharacterController AddMachine(SceneBuilder scene, Artwork theatre)
    {
        // The acts run on "show", because the machine's body gets an animator of its own for Hum
        // and Chuckle.
        GameObject show = theatre.Piece("show"), body = theatre.Piece("machine");
        show.Add<Noises>();
        show.Add<Animator>(a =>
        {
            a.State("asleep", Acts.Asleep).To("wake").When(GuessTheCharacterController.Activate);
            a.State("wake", Acts.Wake).To("empty");
            // HasCharacter is set by RevealCharacter and cleared at the end of PutAway; were it
            // still set on the way back here, the same guest would come out again.
            a.State("empty", Acts.Empty).To("produce").When(GuessTheCharacterController.HasCharacter);
            // Two things must hold to leave: the act has played out, and Reveal is cleared, by a
            // tap on the machine or three seconds after the sheet is pulled away.
            a.State("produce", Acts.Produce).To("put away").AtEnd().Unless(GuessTheCharacterController.Reveal);
            a.State("put away", Acts.PutAway).To("empty");
            a.FromAnyTo("asleep").When(GuessTheCharacterController.Reset);
        });
        theatre.Piece("machine-eyes").Add<Blinking>();
        var machine = show.Add(new GuessTheCharacterController
        {
            character = theatre.Piece("character"),
            characterHolder = theatre.Piece("holder"),
            sheet = theatre.Piece("sheet"),
        });
        body.OnTap(machine, m => m.OnTap());
        AddTrigger(body, Acts.Hum, Acts.Chuckle, scene.Sound("knock"));
        return machine;
    }

    static CharacterInteraction AddSheet(SceneBuilder scene, Artwork theatre, GuessTheCharacterController machine)
    {
        GameObject sheet = theatre.Piece("sheet"), cloth = theatre.Piece("cloth"), hem = theatre.Piece("hem");
        sheet.Add<Noises>();
        var animator = sheet.Add<Animator>(a =>
        {
            a.State("on", Acts.Fidget).To("off").When(Sheet.Hide);
            a.State("off", Acts.FlyOff).To("on").Unless(Sheet.Hide);
            a.FromAnyTo("on").When(Sheet.Reset);
        });
        sheet.Add(new Sheet
        {
            hem = hem,
            skirt = theatre.Piece("skirt"),
            skirtLength = 2.5f,
            machine = machine,
            bumps = guests.ToDictionary(guest => guest, guest => theatre.Piece($"bump-{guest}")),
        });
        // Whoever touches the feet that show wants the sheet to go up, too.
        cloth.Add(new TouchArea { Area = new RectF(-2.4f, -2.4f, 4.8f, 5.6f) });
        var taps = sheet.Add(new CharacterInteraction
        {
            guessTheCharacterController = machine,
            childAnimator = animator,
            hem = hem,
            moveBy = 1.1f,
            revealAudio = [scene.Sound("hem-1"), scene.Sound("hem-2")],
        });
        // Each part of the cloth passes its tap on, and since CharacterInteraction locks itself at
        // the first one, a touch that met two parts would count once.
        foreach (GameObject part in cloth.Children.Prepend(cloth)) part.OnTap(taps, c => c.OnTap());
        return taps;
    }

    static Character AddGuest(SceneBuilder scene, Artwork theatre, string name)
    {
        GameObject guest = theatre.Piece(name);
        // The trigger goes with the guest into each copy; Sing taps it on those in the box.
        AddTrigger(guest, Acts.Sway, Acts.Dance, scene.Sound(name));
        return guest.Add(new Character { characterData = new CharacterData(name, scene.Sound($"{name}-muffled")) });
    }

    static Guesser AddGuesser(SceneBuilder scene, GuessTheCharacterController machine) => scene.Add(new Guesser
    {
        machine = machine,
        self = scene.Friend("eldur", 1760, 1020),
        who = scene.Sound("guess-who"),
        guesses = [scene.Sound("guess-dragon-1"), scene.Sound("guess-dragon-2"), scene.Sound("guess-dragon-3")],
        names = guests.ToDictionary(guest => guest, guest => scene.Sound($"{guest}-named")),
    });

    static void AddProps(SceneBuilder scene, Artwork theatre)
    {
        // Neither random flag is set here, so the duck looks out at each tap, and its voice comes
        // from OpenBox by way of audioClipEnd.
        AnimationTrigger box = AddTrigger(theatre.Piece("hatbox"), null, Acts.OpenBox, scene.Sound("lid"));
        (box.childAnimator, box.audioClipEnd) = (Surprise("in-box", Acts.DuckLooksOut), scene.Sound("duck"));
        Rarely(AddTrigger(theatre.Piece("basket"), null, Acts.SocksJump, scene.Sound("socks")), Surprise("in-basket", Acts.SnakeLooksOut));
        Rarely(AddTrigger(theatre.Piece("lamp"), null, Acts.SwingLamp, scene.Sound("lamp")), Surprise("by-lamp", Acts.MothFlies));
        Rarely(AddTrigger(theatre.Piece("dummy"), null, Acts.Curtsy, scene.Sound("curtsy")), Surprise("wig", Acts.WigJumps));

        // Behind those who sit there.
        GameObject seats = theatre.Piece("row");
        seats.Add(new TouchArea { Area = new RectF(-4.5f, -0.6f, 9, 3.1f) });
        // Handed to the trigger below, which would otherwise look for an animator on the seats,
        // not on the curtains.
        Animator curtains = Move(theatre.Piece("curtains"), null, Acts.DropCurtains);
        seats.AddOnTap(new AnimationTrigger
        {
            animator = curtains,
            audioClipStart = scene.Sound("sheet"),
            playAudioOnTap = true,
        }, t => t.OnTap());

        Animator Surprise(string piece, Animation act) => Move(theatre.Piece(piece), null, act);

        static void Rarely(AnimationTrigger trigger, Animator surprise) =>
            (trigger.childAnimator, trigger.randomizeChildAnimation) = (surprise, true);
    }

    static AnimationTrigger AddTrigger(GameObject thing, Animation? rest, Animation act, Clip sound)
    {
        // Comes first because the trigger's Awake takes the animator from the same object.
        Move(thing, rest, act);
        return thing.AddOnTap(new AnimationTrigger { audioClipStart = sound, playAudioOnTap = true }, t => t.OnTap());
    }

    /// <summary>
    /// Makes two states, rest and act. The trigger leads to the act, and the act fades back to rest
    /// in 0.15 seconds; rest may be null, for things that stand still until tapped.
    /// </summary>
    static Animator Move(GameObject thing, Animation? rest, Animation act) => thing.Add<Animator>(a =>
    {
        a.State(Prop.Rest, rest);
        a.State(act.Name, act).To(Prop.Rest).Fade(0.15f);
        a.FromAnyTo(act.Name).When(AnimationTrigger.Trigger);
    });
}
