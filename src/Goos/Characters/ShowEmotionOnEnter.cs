namespace Pao.Goos;

/// <summary>A place that changes the faces of whoever comes by.</summary>
public sealed class ShowEmotionOnEnter : Component
{
    public string emotionName = "";

    protected override void OnTriggerEnter2D(Collider2D other) => Ask(other, emotionName);

    protected override void OnTriggerExit2D(Collider2D other) => Ask(other, emotionNameOnExit);

    static void Ask(Collider2D other, string emotion) => other.GameObject.Send(Messages.PlayAnimation, emotion, required: false);

    // No scene sets this.
    public string emotionNameOnExit = "";
}
