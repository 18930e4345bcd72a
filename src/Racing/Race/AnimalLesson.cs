namespace Pao.Racing;

/// <summary>Who has driven for a while sees the hand tap an animal, once: there is more to do than to drive.</summary>
public sealed class AnimalLesson : Component
{
    const float DrivingTime = 20, Glance = 0.2f;

    /// <summary>Shares of the picture's width between which an animal stays in view long enough.</summary>
    const float Left = 0.5f, Right = 0.95f;

    public required GameKit kit;

    protected override void Start() => StartRoutine(WatchTheRoad());

    IEnumerator<Wait> WatchTheRoad()
    {
        while (true)
        {
            yield return Wait.Seconds(Glance);
            if (World.Scenes.Find<RaceClockController>() is not { isRaceOngoing: true, raceTime: > DrivingTime }) continue;
            if (World.Scenes.FindAll<TouchableCharacterBehaviour>().Find(IsComing) is not { } animal) continue;
            kit.hand.Insist(new Hint(animal.GameObject));
            yield break;
        }
    }

    static bool IsComing(TouchableCharacterBehaviour animal) =>
        !animal.isDepleted && Camera.Main!.WorldToScreen(animal.Position).X / Screen.Width is > Left and < Right;
}
