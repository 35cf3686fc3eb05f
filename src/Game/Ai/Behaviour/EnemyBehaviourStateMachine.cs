using Skyline.Utilities.StateMachines;

namespace Skyline.Ai.Behaviour;

/// <summary>The state machine of an enemy's behaviour.</summary>
public sealed class EnemyBehaviourStateMachine : StateMachine
{
    public EnemyBehaviourAbstractState? CurrentState => ActiveState as EnemyBehaviourAbstractState;
}
