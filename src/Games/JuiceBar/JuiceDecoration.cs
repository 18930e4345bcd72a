namespace Pao.Games.JuiceBar;

/// <summary>Sticks to the first glass without any that it is carried to.</summary>
public sealed class JuiceDecoration : JuiceBarDragable
{
    public JuiceBarController.decorations decoration;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!dragging || !other.Name.Contains("JuiceGlass")
            || other.Get<JuiceGlass>() is not { decoration: JuiceBarController.decorations.nothing } glass) return;
        glass.Decorate(decoration, Need<SpriteRenderer>().Sprite);
        DestroyMe();
    }
}
