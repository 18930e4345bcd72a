namespace Pao.Games.SpringToy;

/// <summary>The rider's face, when it goes too fast.</summary>
public sealed class Thrill : Component
{
    const float Fast = 4.5f, Slow = 2;

    public required GameObject calm, wild;
    public required Rigidbody2D seat;

    protected override void Update()
    {
        float speed = MathF.Max(seat.Velocity.Length(), Need<Rigidbody2D>().Velocity.Length());
        bool isWild = speed > (wild.IsActive ? Slow : Fast);
        (calm.IsActive, wild.IsActive) = (!isWild, isWild);
    }
}

/// <summary>Two of them meet with a clash.</summary>
public sealed class Cymbal : Component
{
    const float Rest = 0.15f;

    public required GameObject other;
    public required Clip clash;

    double silentUntil;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject != this.other || Time.Now < silentUntil) return;
        silentUntil = Time.Now + Rest;
        Sound.Play(clash);
    }
}

/// <summary>A swing that is thrown about shakes its branch, and whoever sits there.</summary>
public sealed class Earthquake : Component
{
    const float Violent = 11, Patience = 2.5f;

    public required Prop[] birds;

    double calmUntil;

    protected override void Update()
    {
        if (Time.Now < calmUntil || Need<Rigidbody2D>().Velocity.Length() < Violent) return;
        calmUntil = Time.Now + Patience;
        foreach (Prop bird in birds) bird.Tap();
    }
}
