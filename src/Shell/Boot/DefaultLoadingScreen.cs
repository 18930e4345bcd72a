using Mox.Kaprio.App;

namespace Pao.Shell;

/// <summary>Covers the way into an activity and back. <see cref="Pao.Shell.Boot.ScarfChase"/> draws it.</summary>
public sealed class DefaultLoadingScreen : AppFlowManagerLoadingWithTransition;
