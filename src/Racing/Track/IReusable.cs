namespace Pao.Racing;

/// <summary>A part of something on the track that must be as new when it stands farther on again.</summary>
public interface IReusable
{
    void Reset();
}
