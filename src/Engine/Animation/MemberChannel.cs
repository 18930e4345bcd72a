using System.Linq.Expressions;
using System.Reflection;

namespace Pao.Engine;

/// <summary>A public field or property of a component. With nothing between two values it jumps.</summary>
sealed record MemberChannel<TComponent, T>(string Member, Func<T, T, float, T>? Between) : Channel<T> where TComponent : Component
{
    readonly (Func<TComponent, T> Read, Action<TComponent, T> Write) access = Compile(Member);

    public override bool IsStepped => Between is null;

    public override T Blend(T from, T to, float share) => Between is null ? share > 0 ? to : from : Between(from, to, share);

    public override Slot? Bind(GameObject piece, int layers) => piece.Get<TComponent>() is { } component
        ? new Slot<T>(this, layers, () => access.Read(component), value => access.Write(component, value))
        : null;

    public bool Equals(MemberChannel<TComponent, T>? other) => other is not null && other.Member == Member;

    public override int GetHashCode() => HashCode.Combine(typeof(TComponent), Member);

    static (Func<TComponent, T>, Action<TComponent, T>) Compile(string name)
    {
        ParameterExpression component = Expression.Parameter(typeof(TComponent)), value = Expression.Parameter(typeof(T));
        MemberExpression member = Expression.PropertyOrField(component, name);
        return (Expression.Lambda<Func<TComponent, T>>(member, component).Compile(),
            Expression.Lambda<Action<TComponent, T>>(Expression.Assign(member, value), component, value).Compile());
    }
}
