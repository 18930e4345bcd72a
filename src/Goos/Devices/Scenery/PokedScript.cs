namespace Pao.Goos;

/// <summary>A thing that has no answer of its own to a tap: it shivers and chirps.</summary>
public sealed class PokedScript : Component
{
    /// <summary>How far its end swings, in units of the game.</summary>
    const float Swing = 0.3f;

    const float Smallest = 2.4f, Seconds = 0.5f, Behind = 0.01f;

    public required GameObject look;
    public float length;
    public required Clip sound;

    /// <summary>Beside whatever else turns it: a stone rolls on, and a carousel comes round.</summary>
    Sway Shiver => field ??= look.Add(new Sway { Seconds = 0.08f });

    public void Poke()
    {
        Sound.Play(sound);
        this.TweenValue(MathHelper.ToDegrees(Swing / MathF.Max(length, Smallest)), 0, Seconds, Tremble, Ease.Linear);
    }

    void Tremble(float degrees) => Shiver.Degrees = degrees;

    internal static void AddWhereNothingAnswers(LevelBuilder level)
    {
        foreach (GameObject thing in level.Things.Children.SelectMany(thing => (GameObject[])[thing, .. thing.Children.Where(IsThing)]))
        {
            GameObject[] looks = [.. thing.Children.Where(IsLook)];
            if (looks.Length > 0 && thing.GetInChildren<TouchEvents>(includeInactive: true) is null)
            {
                var poked = thing.Add(new PokedScript
                {
                    look = looks[0],
                    length = level.Plan.Has(thing.Name) ? level.Plan.Length(thing.Name) : 0,
                    sound = level.Sound("poke"),
                });
                thing.OnTap(poked, p => p.Poke());
            }
            // Fingers touch what they see. Shapes are made for goos, and those without a look lie behind all others.
            if (thing.Get<TouchEvents>() is not null) Array.ForEach(looks, TouchArea.Ensure);
            foreach (GameObject part in (GameObject[])[thing, .. thing.Children])
                if (part.Get<Collider2D>() is not null && part.GetInChildren<SpriteRenderer>(includeInactive: true) is null)
                    part.GetAllInChildren<Collider2D>(includeInactive: true).ForEach(shape => shape.Behind = Behind);
        }

        // Such as a barrel on a stone's groove.
        static bool IsThing(GameObject part) => part.Get<Collider2D>() is not null && part.Children.Any(IsLook);

        static bool IsLook(GameObject part) =>
            part.GetInChildren<SpriteRenderer>() is not null && part.GetInChildren<Collider2D>(includeInactive: true) is null;
    }
}
