namespace Pao.Games.Letters;

static class RewardsJToS
{
    public static readonly Animation[] All =
    [
    ];
}
