namespace Pao.Games.Letters;

static class RewardsTToOe
{
    public static readonly Animation[] All =
    [
    ];
}
