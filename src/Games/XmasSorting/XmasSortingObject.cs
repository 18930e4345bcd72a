namespace Pao.Games.XmasSorting;

/// <summary>Something that the fir has sneezed off. In a wrong box somebody tries it on first, then throws it back.</summary>
public sealed class XmasSortingObject : Sortable
{
    const float TimeToWear = 1.7f, TimeToFly = 0.6f, TimeToScatter = 1.1f, SizeToWear = 0.75f;

    public GameObject myContainer = null!;

    /// <summary>There are several of a kind.</summary>
    public required Sprite[] looks;

    GameObject? wornAt;

    public override GameObject Home => myContainer;

    static XmasSortingController Game => XmasSortingController.Instance!;

    public override void On_DragStart(Gesture gesture)
    {
        base.On_DragStart(gesture);
        TakeOff();
    }

    public void Look(int number) => Need<SpriteRenderer>().Sprite = looks[number % looks.Length];

    /// <summary>Flies from there to where it now lies.</summary>
    public void ScatterFrom(Vector3 place)
    {
        startingPosition = Position;
        Position = place;
        this.ScaleFrom(0.3f, 0.5f, Ease.OutBack);
        FlyBack(TimeToScatter);
    }

    public void ThrowBack()
    {
        TakeOff();
        FlyBack(TimeToFly);
    }

    protected override bool IsBox(GameObject thing) => Game.sortingObjects.Exists(pair => pair.container == thing);

    protected override void OnSorted() => Game.Receive(this);

    protected override void OnMissed() => Game.audioSource.Play(Game.dropItem, 1);

    protected override void GoBack()
    {
        if (box == null)
        {
            base.GoBack();
            return;
        }
        this.ScaleTo(SizeToWear, 0.2f);
        wornAt = box.Need<Lodger>().PlaceFor(myContainer);
        CallLater(nameof(ThrowBack), TimeToWear);
    }

    protected override void LateUpdate()
    {
        if (wornAt != null) (Position, GameObject.LocalAngle) = (wornAt.Position, wornAt.Angle);
    }

    void TakeOff()
    {
        if (wornAt != null) this.ScaleTo(1, 0.3f);
        wornAt = null;
        CancelCalls(nameof(ThrowBack));
    }
}
