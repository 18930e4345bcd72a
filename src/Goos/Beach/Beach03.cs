namespace Pao.Goos.Beach;

/// <summary>A fishing net holds everybody but bouncy, who bursts it with a twang.</summary>
sealed class Beach03 : Level
{
    public override void Build(LevelBuilder level) => level.Web("net");
}
