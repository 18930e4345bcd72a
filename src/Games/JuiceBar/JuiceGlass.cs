using static Pao.Games.JuiceBar.JuiceBarController;

namespace Pao.Games.JuiceBar;

public sealed class JuiceGlass : JuiceBarDragable
{
    const string Place = "GlassPos";

    public shapes shape;
    public required SpriteRenderer juiceRenderer, decorRenderer;
    public bool isFilled;
    public required Clip decorated;

    /// <summary>Somebody has made a face at it since it was let go.</summary>
    bool isTasted;

    /// <summary>Of the juice; nothing while it is empty.</summary>
    public colors color { get; private set; }

    public decorations decoration { get; private set; }

    public void Fill(colors juice)
    {
        (color, isFilled) = (juice, true);
        juiceRenderer.Color = ColorToScenaColor(juice);
        juiceRenderer.GameObject.IsActive = true;
        juiceRenderer.GameObject.LocalScale = new Vector3(1, 0, 1);
        juiceRenderer.ScaleTo(Axis.Y, 1, 0.8f, Ease.OutQuad);
    }

    public void Decorate(decorations with, Sprite? picture)
    {
        decoration = with;
        decorRenderer.Sprite = picture;
        decorRenderer.PunchRotation(20, 0.6f);
        Sound.Play(decorated);
    }

    public void OfferInVain(JuiceBarCustomerSeat seat)
    {
        if (!isFilled || isTasted) return;
        isTasted = true;
        seat.Guest.Taste(ColorToScenaColor(color));
    }

    /// <summary>Solid and heavy, or only a picture. Once it is handed over, no finger pulls it back.</summary>
    public void EnableOrDisableFunctionality(bool enable)
    {
        Enabled = enable;
        Body.Kind = enable ? BodyKind.Dynamic : BodyKind.Kinematic;
        if (!enable) Body.Velocity = Vector2.Zero;
        Collider.Enabled = enable;
    }

    public override void On_DragEnd(Gesture gesture)
    {
        isTasted = false;
        base.On_DragEnd(gesture);
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        base.OnTriggerStay2D(other);
        if (other.Name == Place) Stand(other.Position);
        else if (!dragging && Collider.Enabled && other.Name.Contains("Completion") && jbc.clock.CurrentGameTime > 0)
            OrderGenerator.instance!.CompleteOrder(this, other.GameObject.GetInParents<JuiceBarCustomerSeat>()!.GameObject);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.Name == Place) Leave();
        Body.WakeUp();
    }

    void Stand(Vector3 place)
    {
        JuiceMachine machine = JuiceMachine.instance!;
        if (dragging) Leave();
        else if (machine.glassConnected == null)
        {
            Position = place with { Z = Position.Z };
            Body.Velocity = Vector2.Zero;
            machine.glassConnected = this;
        }
    }

    /// <summary>A quick finger takes it out of the place between two steps, so leaving the place counts as well.</summary>
    void Leave()
    {
        JuiceMachine machine = JuiceMachine.instance!;
        if (machine.glassConnected == this) machine.glassConnected = null;
    }
}
