namespace Pao.Shell;

/// <summary>Takes a state machine one step further: <c>cake.AddOnTap&lt;SimpleStateMachineController&gt;(c => c.NextState());</c></summary>
public class SimpleStateMachineController : Component
{
    /// <summary>Null is that of its object.</summary>
    public StateMachine? stateMachine;

    /// <summary>After the last state comes the first again.</summary>
    public bool lastToFirst;

    protected StateMachine Machine => stateMachine == null ? Need<StateMachine>() : stateMachine;

    public void NextState()
    {
        if (Machine.AtLast && lastToFirst) Machine.ChangeState(0);
        else Machine.Next();
    }
}
