namespace Pao.Shell;

/// <summary>Takes a state machine one step further: <c>cake.AddOnTap&lt;SimpleStateMachineController&gt;(c => c.NextState());</c></summary>
public class SimpleStateMachineController : Component
{
    /// <summary>Null is that of its object.</summary>
    public StateMachine? stateMachine;

    /// <summary>After the last state comes the first again.</summary>
    public bool lastToFirst;

    public void NextState()
    {
        StateMachine machine = stateMachine == null ? Get<StateMachine>()! : stateMachine;
        if (machine.AtLast && lastToFirst) machine.ChangeState(0);
        else machine.Next();
    }
}
