namespace Pao.Goos;

/// <summary>A thing that has no answer of its own to a tap: it shivers and chirps.</summary>
public sealed class PokedScript : Component
{
    /// <summary>How far its end swings, in units of the game.</summary>
    const float Swing = 0.3f;

    const float Smallest = 2.4f, Seconds = 0.5f;

    static readonly Vector3 behind = new(0, 0, 0.01f);

    public required GameObject look;
    public float length;
    public required Clip sound;

    public void Poke()
    {
        Sound.Play(sound);
        look.ShakeRotation(MathHelper.ToDegrees(Swing / MathF.Max(length, Smallest)), Seconds);
    }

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
                    part.Position += behind;
        }

        // Such as a barrel on a stone's groove.
        static bool IsThing(GameObject part) => part.Get<Collider2D>() is not null && part.Children.Any(IsLook);

        static bool IsLook(GameObject part) =>
            part.GetInChildren<SpriteRenderer>() is not null && part.GetInChildren<Collider2D>(includeInactive: true) is null;
    }
}
