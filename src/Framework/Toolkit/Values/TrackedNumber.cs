using System.Numerics;

namespace Mox.Kaprio;

/// <summary>A tracked value to reckon with. The results are plain numbers: it changes only when it is set.</summary>
public abstract class TrackedNumber<T>(T a) : TrackedValue<T>(a) where T : struct, INumber<T>
{
    public static T operator +(TrackedNumber<T> left, T right) => left.Add(left.Value, right);
    public static T operator -(TrackedNumber<T> left, T right) => left.Subtract(left.Value, right);
    public static T operator *(TrackedNumber<T> left, T right) => left.Multiply(left.Value, right);
    public static T operator /(TrackedNumber<T> left, T right) => left.Divide(left.Value, right);

    public virtual T Add(T lh, T rh) => lh + rh;
    public virtual T Subtract(T lh, T rh) => lh - rh;
    public virtual T Multiply(T lh, T rh) => lh * rh;
    public virtual T Divide(T lh, T rh) => lh / rh;
}

/// <summary>Whole numbers wrap around at their limits and survive every division.</summary>
public abstract class TrackedInteger<T>(T a) : TrackedNumber<T>(a) where T : struct, IBinaryInteger<T>
{
    public void operator ++() => Change(Value + T.One);

    public void operator --() => Change(Value - T.One);

    public override T Divide(T lh, T rh) => T.IsZero(rh) ? T.Zero : rh == -T.One ? -lh : lh / rh;
}

public sealed class TrackedInt(int a = 0) : TrackedInteger<int>(a);

public sealed class TrackedLong(long a = 0) : TrackedInteger<long>(a);

public sealed class TrackedFloat(float a = 0) : TrackedNumber<float>(a);

public sealed class TrackedDouble(double a = 0) : TrackedNumber<double>(a);
