namespace Mox.Kaprio.App;

public sealed partial class AppFlowManager : DebuggableMonoSingleReference<AppFlowManager>
{
    public delegate void OnLoadingCompleted(string[] freed, string[] loaded);
}
