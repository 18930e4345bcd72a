/*
 * Pairs each ongoing state, an even value, with its finished state one higher; Skip and Drop count
 * on that.
 */
namespace Pao.Racing;

/// <summary>What the finish is counting.</summary>
public enum CandySpawnerState
{
    CollectedOngoing, CollectedFinished, DiamondOngoing, DiamondFinished, TimeOngoing, TimeFinished,
    CharactersOngoing, CharactersFinished, TricksOngoing, TricksFinished,
}
