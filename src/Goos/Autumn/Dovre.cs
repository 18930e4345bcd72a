namespace Pao.Goos.Autumn;

/// <summary>Sleeps across the path and dreams of the chick on his head. Without it he won't get up.</summary>
sealed class Dovre : Component
{
    const float Step = 4.2f, Patience = 1.5f;

    public required GameObject chick, look, asleep, awake, dream;
    public Vector2 head;
    public required Collider2D solid;
    public required Clip yawn;

    double quietUntil;

    public bool IsUp { get; private set; }

    public void Mumble()
    {
        Sound.Play(yawn);
        look.PunchScale(0.04f, 1);
        dream.PunchScale(0.25f, 1);
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (IsUp || Time.Now < quietUntil || collision.Other.GameObject.Tag != "Goo") return;
        quietUntil = Time.Now + Patience;
        Mumble();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject == chick && !IsUp) StartRoutine(GetUp());
    }

    IEnumerator<Wait> GetUp()
    {
        IsUp = true;
        chick.Need<StickyTetherScript>().DisableTether();
        chick.Need<Rigidbody2D>().IsSimulated = false;
        chick.MoveTo(new Vector3(head, 0), 0.7f, Ease.OutCubic);
        chick.PunchScale(0.5f, 0.7f);
        yield return Wait.Seconds(0.7f);
        chick.IsActive = asleep.IsActive = false;
        awake.IsActive = true;
        Mumble();
        yield return Wait.Seconds(0.6f);
        solid.IsTrigger = true;
        look.MoveBy(new Vector3(0, -Step, 0), 1.4f, Ease.InOutSine);
    }
}
