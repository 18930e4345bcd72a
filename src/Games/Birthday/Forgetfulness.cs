namespace Pao.Games.Birthday;

/// <summary>Silke asks whose birthday it is, and is surprised each time. It comes over her again with every second set.</summary>
public sealed class Forgetfulness : Component
{
    /// <summary>Seconds in a set until the hand shows that there are others.</summary>
    const float LongEnough = 25;

    /// <summary>Four bars of the party's beat, after which the song may begin anew.</summary>
    const float Verse = 16 * 60 / 116f;

    public required GameController party;
    public required GameKit kit;
    public required Clip[] questions, answers;
    public required Clip surprise;

    /// <summary>What the other guests sing for her, each in their own voice.</summary>
    public required Clip[] song;

    Set? asked;
    int visits, times;

    int VerseNow => (int)(party.music.Time / Verse);

    public void Ask()
    {
        StopAllRoutines();
        StartRoutine(Talk());
    }

    protected override void Start() => kit.hand.Shows(FindMove);

    protected override void Update()
    {
        if (party.IsChanging || party.currentSet == asked) return;
        if (asked is not null && ++visits % 2 == 0) Ask();
        asked = party.currentSet;
    }

    IEnumerator<Wait> Talk()
    {
        Character silke = party.allCharacters[0], friend = party.allCharacters[1 + times % answers.Length];
        yield return Wait.Seconds(0.4f);
        silke.Expression(3, [questions[times % questions.Length]], Feeling.Calm);
        yield return Wait.Until(() => !silke.Actor.IsTalking);
        friend.Expression(1.6f, [answers[times++ % answers.Length]], Feeling.Joy);
        yield return Wait.Until(() => !friend.Actor.IsTalking);
        silke.Expression(1.4f, [surprise], Feeling.Surprise);
        yield return Wait.Seconds(1.4f);
        foreach (Character guest in party.allCharacters) guest.Actor.Cheer();
        silke.Expression(1.5f, true, Feeling.Joy);
        int verse = VerseNow;
        yield return Wait.Until(() => VerseNow != verse || party.currentSet.hasOwnMusic);
        if (party.currentSet.hasOwnMusic) yield break;
        for (int i = 0; i < song.Length; i++) party.allCharacters[i + 1].Expression(0, [song[i]], Feeling.Calm);
        silke.Expression(Verse, false, Feeling.Fondness);
    }

    Hint? FindMove()
    {
        if (party.IsChanging || !party.CanChangeSet) return null;
        if (party.timeInSet < LongEnough || party.sets.Count < 2) return party.currentSet.nextMove?.Invoke();
        Set next = party.sets[(party.sets.IndexOf(party.currentSet) + 1) % party.sets.Count];
        return party.currentSet.isOffScreenSet ? party.currentSet.nextMove?.Invoke() : new Hint(next.navigationButton!);
    }
}
