namespace Pao.Goos;

/// <summary>
/// Lives in a hole and goes to mend her net whenever somebody has torn it. When something shuts her hole she goes to bed.
/// </summary>
public sealed class SpiderScript : Component
{
    const float Speed = 5, Near = 0.1f;

    public WebScript? spiderWeb;
    public required SpiderNestScript spiderNestScript;
    public Vector2 workplace;

    /// <summary>Seconds until she notices.</summary>
    public float waitTime = 1.5f;

    float noticed;
    bool isInBed;

    protected override void Update()
    {
        if (isInBed) return;
        bool hasWork = spiderWeb is { IsTorn: true } && spiderNestScript.isActive;
        noticed = hasWork ? noticed + Time.Delta : 0;
        if (Walk(noticed >= waitTime ? workplace : spiderNestScript.Position.ToVector2()) && !spiderNestScript.isActive) GoToBed();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo") other.GameObject.Send(Messages.PlayAnimation, "spider", required: false);
    }

    bool Walk(Vector2 goal)
    {
        Vector2 way = goal - Position.ToVector2();
        if (way.Length() < Near)
        {
            GameObject.LocalAngle = 0;
            return true;
        }
        Position += new Vector3(Vector2.Normalize(way) * MathF.Min(way.Length(), Speed * Time.Delta), 0);
        GameObject.LocalAngle = 7 * MathF.Sin((float)Time.Now * 22);
        return false;
    }

    void GoToBed()
    {
        isInBed = true;
        spiderNestScript.PlayBoulderSound();
        GameObject.ScaleTo(0, 0.6f, Ease.InBack);
    }
}
