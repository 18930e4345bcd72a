namespace Pao.Goos;

/// <summary>A thing that has no answer of its own to a tap: it shivers and chirps.</summary>
public sealed class PokedScript : Component
{
    /// <summary>How far its end swings, in units of the game.</summary>
    const float Swing = 0.3f;

    const float Smallest = 2.4f, Seconds = 0.5f;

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
        foreach (GameObject thing in level.Things.Children)
        {
            if (thing.GetInChildren<TouchEvents>(includeInactive: true) is not null
                || thing.Children.FirstOrDefault(IsLook) is not { } look)
                continue;
            var poked = thing.Add(new PokedScript
            {
                look = look,
                length = level.Plan.Has(thing.Name) ? level.Plan.Length(thing.Name) : 0,
                sound = level.Sound("poke"),
            });
            thing.OnTap(poked, p => p.Poke()); // also where a feeler lies in front of the look
        }

        static bool IsLook(GameObject part) =>
            part.GetInChildren<SpriteRenderer>() is not null && part.GetInChildren<Collider2D>(includeInactive: true) is null;
    }
}
