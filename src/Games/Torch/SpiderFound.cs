namespace Pao.Games.Torch;

/// <summary>Somebody who should be in bed. The torch has to stay on them for a moment.</summary>
[Requires(typeof(BoxCollider2D))]
public sealed class SpiderFound : Component
{
    const float TimeToBeFound = 0.4f, TimeToSpin = 0.6f;

    public float timeInLight;
    public required GameObject thread;

    /// <summary>Its place in the bed.</summary>
    public int number;
    public required Peeking eyes;

    public bool IsFound => !Need<BoxCollider2D>().Enabled;

    public void Hide()
    {
        timeInLight = 0;
        thread.IsActive = true;
        GameObject.LocalAngle = 0;
        GameObject.LocalScale = Vector3.One;
        GameObject.IsActive = true;
        Need<BoxCollider2D>().Enabled = true;
    }

    public void HideItem(GameObject spider)
    {
        DisableItem(spider);
        ShowStarsInPogressbar._instance!.TuckIn(number);
    }

    public void DisableItem(GameObject spider) => spider.IsActive = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsLight(other)) eyes.Stare();
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (!IsLight(other) || IsFound) return;
        timeInLight += Time.FixedStep;
        if (timeInLight < TimeToBeFound) return;
        timeInLight = 0;
        Need<BoxCollider2D>().Enabled = false;
        thread.IsActive = false;
        SpiderLighting._instance!.ItemFound();
        GameObject.ScaleTo(0.25f, TimeToSpin, Ease.InBack);
        GameObject.RotateBy(-720, TimeToSpin, Ease.Linear).Then(this, nameof(HideItem), GameObject);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (IsLight(other)) timeInLight = 0;
    }

    static bool IsLight(Collider2D other) => other.Name == FlashlightController.LightName;
}
