namespace Pao.Shell.Characters;

/// <summary>What a character does in their own way: each replaces the usual movement of the same name.</summary>
static class Manners
{
    public static Animation[] Of(string name) => [];
}
