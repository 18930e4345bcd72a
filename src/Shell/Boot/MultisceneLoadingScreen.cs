using Mox.Kaprio.App;

namespace Pao.Shell;

/// <summary>Covers a game that changes its own scene. <see cref="Pao.Shell.Boot.WoollySheep"/> draws it.</summary>
public sealed class MultisceneLoadingScreen : AppFlowManagerLoadingWithTransition;
