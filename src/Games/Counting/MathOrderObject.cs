namespace Pao.Games.Counting;

/// <summary>A plate to carry to a guest, or just to choose with a tap.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class MathOrderObject : Physics2dDrag, IHearsTouches
{
    const float TimeOnSpot = 2.1f, BeforeCounting = 0.5f, PerEdible = 1.2f, Hop = 1.5f, TimeToBeGlad = 6;

    static readonly Animation rattle = new Animation("rattle")
        .Rotate("", (0, 0), (0.08f, 6), (0.2f, -6), (0.32f, 4), (0.44f, -3), (0.6f, 0));

    public Vector3 startingPosition;

    /// <summary>How many things lie on it.</summary>
    public int objectCount;

    /// <summary>Whose it is.</summary>
    public int plateNum;

    public required SceneReference nextScene;
    public bool hoveringOnCompletion;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>What lies on the plate hangs on this.</summary>
    public GameObject Holder => GameObject.Children[0];

    internal bool IsInItsPlace => Position == startingPosition;

    static MathOrderController Table => MathOrderController.Instance!;

    MathOrderController.Math_2_Character Guest => Table.chars[plateNum];

    bool IsRight => objectCount == Guest.orderAmount;

    static bool IsSpot(Collider2D thing) => thing.GameObject.Name.Contains("Completion");

    public static void Teach(Animator plate)
    {
        plate.State("Waiting");
        plate.FromAnyTo("Incorrect").When("Incorrect");
        plate.State("Incorrect", rattle).To("Waiting");
    }

    public override void On_DragStart(Gesture gesture)
    {
        base.On_DragStart(gesture);
        GameObject.SiblingIndex = int.MaxValue;
        foreach (MathOrderObject other in Guest.plates)
            if (other != this)
                other.PlateBackToStart();
    }

    public override void On_DragEnd(Gesture gesture)
    {
        base.On_DragEnd(gesture);
        if (hoveringOnCompletion && IsRight && !Table.wrongSelectedFlag)
        {
            BeforeCompletion();
            return;
        }
        if (hoveringOnCompletion)
        {
            // Another child may be on its way with the right one.
            Table.wrongSelectedFlag = !Guest.plates.Exists(other => other.dragging);
            Table.WrongPlateSound(plateNum);
            Position = Guest.completion.Position;
            CallLater(nameof(PlateBackToStart), TimeOnSpot);
            Guest.charAnimator.Trigger("WrongPlate");
        }
        else
        {
            Table.WrongDragPos();
            Position = startingPosition;
        }
    }

    public void OnTap(Gesture gesture)
    {
        if (gesture.Picked != GameObject || dragging || !Guest.IsWaiting) return;
        if (Table.wrongSelectedFlag)
        {
            Need<Animator>().Trigger("Incorrect");
            Audio.Play(Table.wrongPlate);
            Table.ShowCarrying();
        }
        else if (IsRight) BeforeCompletion();
        else
        {
            Table.WrongPlateSound(plateNum);
            Need<Animator>().Trigger("Incorrect");
            Guest.charAnimator.Trigger("WrongPlate");
        }
    }

    /// <summary>Unless a child has it in hand again.</summary>
    public void PlateBackToStart()
    {
        if (!dragging) Position = startingPosition;
        Table.wrongSelectedFlag = false;
    }

    public void BeforeCompletion()
    {
        Table.StopAllRoutines();
        Table.Need<AudioSource>().Stop(); // Now somebody counts.
        StartRoutine(CountEdibles());
        Position = Guest.completion.Position;
        GameObject.SetParent(Guest.completion);
        Guest.DisablePlateColliders();
    }

    public IEnumerator<Wait> CountEdibles()
    {
        yield return Wait.Seconds(BeforeCounting);
        for (int i = 0; i < objectCount; i++)
        {
            Holder.Children[0].Children[i].PunchPosition(new Vector3(0, Hop, 0), Hop);
            Audio.Play(Table.countSounds, i);
            yield return Wait.Seconds(PerEdible);
        }
        Completion();
    }

    public void Completion()
    {
        Guest.charAnimator.Trigger("Completion");
        if (plateNum == 0) Table.VaskonHappySound();
        else Table.SirraHappySound();
        CallLater(nameof(AfterCompletion), TimeToBeGlad);
    }

    public void AfterCompletion()
    {
        if (plateNum == 0)
        {
            Table.GoToSirra();
            return;
        }
        MathChain.ReportFinished(GameObject);
        GameFlow.GoTo(nextScene);
    }

    protected override void Start() => startingPosition = Position;

    protected override void OnTriggerStay2D(Collider2D other) => hoveringOnCompletion |= IsSpot(other);

    protected override void OnTriggerExit2D(Collider2D other) => hoveringOnCompletion &= !IsSpot(other);
}
