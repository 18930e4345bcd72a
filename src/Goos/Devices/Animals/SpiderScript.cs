namespace Pao.Goos;

/// <summary>
/// Lives in a hole and goes to mend her net whenever somebody has torn it. When something shuts her hole she goes to bed.
/// </summary>
public sealed class SpiderScript : Component
{
    const float Speed = 5, Near = 0.1f;

    public required WebScript spiderWeb;
    public required SpiderNestScript spiderNestScript;
    public Vector2 workplace;

    float noticed;
    bool isInBed;

    protected override void Update()
    {
        if (isInBed) return;
        bool hasWork = spiderWeb.IsTorn && spiderNestScript.isActive;
        noticed = hasWork ? noticed + Time.Delta : 0;
        if (!Walk(GameObject, GameObject, noticed >= waitTime ? workplace : spiderNestScript.Position.ToVector2(), Speed)) return;
        GameObject.LocalAngle = 0;
        if (!spiderNestScript.isActive) GoToBed();
    }

    /// <summary>One frame's way of any spider.</summary>
    /// <param name="look">This waddles.</param>
    /// <returns>Whether she is there.</returns>
    internal static bool Walk(GameObject spider, GameObject look, Vector2 goal, float speed)
    {
        Vector2 way = goal - spider.Position.ToVector2();
        if (way.Length() < Near) return true;
        spider.Position += new Vector3(Vector2.Normalize(way) * MathF.Min(way.Length(), speed * Time.Delta), 0);
        look.LocalAngle = 7 * MathF.Sin((float)Time.Now * 22);
        return false;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo") other.GameObject.Send(Messages.PlayAnimation, "spider", required: false);
    }

    void GoToBed()
    {
        isInBed = true;
        spiderNestScript.PlayBoulderSound();
        GameObject.ScaleTo(0, 0.6f, Ease.InBack);
    }

    // No scene sets this.

    /// <summary>Seconds until she notices.</summary>
    public float waitTime = 1.5f;
}
