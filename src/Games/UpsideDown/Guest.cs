namespace Pao.Games.UpsideDown;

/// <summary>Somebody who keeps Christmas on the floor, or on the ceiling, and doesn't mind which.</summary>
public sealed class Guest : Component
{
    const float Fall = 0.7f;

    public required Character self;
    public Clip? greeting;
    public bool isBelow;

    float height, angle;

    /// <summary>Whoever is down there wishes those above a merry Christmas.</summary>
    public void Greet()
    {
        self.Wave();
        self.Say(greeting);
    }

    public void ChangeSides()
    {
        isBelow = !isBelow;
        height = -height;
        angle -= 180;
        self.Show(Feeling.Surprise, Fall);
        this.MoveTo(Axis.Y, height, Fall, Ease.InQuad);
        this.RotateTo(angle, Fall, Ease.InOutSine).Then(this, nameof(Land));
    }

    public void Land() => self.Show(Feeling.Joy, 1.4f);

    protected override void Start() => (height, angle) = (Position.Y, GameObject.LocalAngle);
}
