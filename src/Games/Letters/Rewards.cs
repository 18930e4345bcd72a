namespace Pao.Games.Letters;

/// <summary>
/// How each letter's reward moves, by the letter's code. Its drawing is rewards/a.svg and so on. See README.md.
/// </summary>
static class Rewards
{
    /// <summary>For letters that have none of their own yet: somebody peeps out of a parcel.</summary>
    static readonly Animation parcel = new Animation("parcel")
        .Rotate("lid", (0, 0), (0.3f, -6), (0.5f, 5), (0.8f, -62, Ease.OutBack), (2.6f, -62), (3, 0, Ease.OutBounce))
        .Move("guest", Axis.Y, (0, 0), (0.7f, 0), (1.1f, 1.9f, Ease.OutBack), (2.4f, 1.9f), (2.8f, 0, Ease.InBack))
        .Rotate("guest", (1.1f, 0), (1.4f, 9), (1.8f, -9), (2.2f, 0));

    static readonly Dictionary<string, Animation> own = new[] { RewardsAToI.All, RewardsJToS.All, RewardsTToOe.All }
        .SelectMany(rewards => rewards).ToDictionary(reward => reward.Name);

    /// <summary>What it sounds like at some moments. The sounds lie in rewards/sounds.</summary>
    public static Animation Hear(this Animation act, string sound, params float[] times) =>
        times.Aggregate(act, (all, time) => all.At(time, nameof(PlayMeSound.Ruvo_PlayOneShot), sound));

    public static Animation Sparkle(this Animation act, float time) => act.At(time, nameof(PlayMeParticle.Ruvo_PlayFirstParticle));

    public static (string Drawing, Animation Act) Of(Letter letter) => own.TryGetValue(letter.Code, out Animation? act)
        ? ($"rewards/{letter.Code.ToLowerInvariant()}.svg", act)
        : ("rewards/parcel.svg", parcel);
}
