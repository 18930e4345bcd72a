namespace Pao.Racing;

/// <summary>What of a race lies before what. Vehicles take 0 to 99: the road's hem lies over their tyres.</summary>
public static class PaintOrders
{
    public const int Sky = -500, Backdrop = -300, TunnelWall = -250, Things = -200, Candy = 110, Road = 200;
}
