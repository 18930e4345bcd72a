namespace Pao.Games.ChristmasRace;

/// <summary>Gives a button its picture from the package, and another one under a finger.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class ButtonGraphic : Component, IPointerDown, IPointerUp
{
    public enum Type { Play, Replay }

    public Type buttonType;

    UIButton Graphic => buttonType == Type.Play ? Game.Instance!.gamePackage.playButton : Game.Instance!.gamePackage.replayButton;

    void IPointerDown.OnPointerDown(Gesture gesture) => Need<SpriteRenderer>().Sprite = Graphic.hoverSprite;

    void IPointerUp.OnPointerUp(Gesture gesture) => Need<SpriteRenderer>().Sprite = Graphic.normalSprite;

    protected override void Start() => Need<SpriteRenderer>().Sprite = Graphic.normalSprite;
}
