namespace Pao.Games.Counting;

/// <summary>Who is hungry. An animator on the seat understands what the games tell a guest, and the character there acts it out.</summary>
static class Guests
{
    /// <summary>Whoever watches the guest eat may tap them; the game asks whether this state is on.</summary>
    public const string Tickled = "Math_3_Sirra_Tap";

    static readonly Animation shudder = new Animation("shudder").Rotate("", (0, 0), (0.1f, 4), (0.25f, -4), (0.4f, 3), (0.6f, 0));

    static readonly Animation gulp = new Animation("gulp").Squash("", 0, 0.1f);

    static readonly Animation giggle = new Animation("giggle").Rotate("", (0, 0), (0.15f, 7), (0.35f, -7), (0.55f, 6), (0.75f, -5), (1, 0));

    /// <summary>Long enough to be glad, up to <paramref name="then"/>, a method of the seat.</summary>
    public static Animator Seat(this SceneBuilder scene, string name, string character, Vector3 place, string? then = null)
    {
        GameObject seat = scene.Add(name);
        seat.LocalPosition = place;
        scene.Character(character, seat);
        return seat.Add<Animator>(a =>
        {
            var rejoice = new Animation("rejoice").Lasts(4);
            AnimatorState waiting = a.State("Waiting");
            waiting.To(Tickled).When("Tap");
            React("WrongPlate", shudder, c =>
            {
                c.Show(Feeling.Disgust, 1.2f);
                c.ShakeHead();
            });
            React("Eat", gulp, c => c.Eat());
            React("Completion", then is null ? rejoice : rejoice.At(4, then), c =>
            {
                c.Show(Feeling.Joy, 4);
                c.Cheer();
            });
            a.State(Tickled, giggle).OnEnter(static layer => Who(layer).Show(Feeling.Silliness, 1, aloud: true)).To("Waiting");

            void React(string trigger, Animation movement, Action<Character> act)
            {
                a.FromAnyTo(trigger).When(trigger);
                a.State(trigger, movement).OnEnter(layer => act(Who(layer))).To("Waiting");
            }
        });
    }

    public static Character Who(this Animator seat) => seat.GameObject.Children[0].Need<Character>();

    static Character Who(AnimatorLayer layer) => layer.Animator.Who();
}
