using Mox.Kaprio.Analytics;
using Mox.Kaprio.App;

namespace Pao.Games.Counting;

/// <summary>What the games have in common that lead from one to the next: the harvest, the meal, the washing-up and the cannon.</summary>
static class MathChain
{
    /// <summary>1: who played to the end and begins anew needn't see the cartoon again, this once.</summary>
    public const string IntroDisabled = "mg_Math_intro_disabled";

    /// <summary>Nobody should talk behind the loading screen.</summary>
    public static Wait UntilSeen => Wait.Until(static () => AppFlowManager.Instance is not { IsLoading: true });

    public static void ReportFinished(GameObject stage) => Analytics.Event("mg_Math", ("SceneFinishes", stage.Scene.Name));
}
