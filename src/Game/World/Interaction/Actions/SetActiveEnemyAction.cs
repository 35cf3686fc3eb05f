/*
 * Sets EnableAI on the enemies that the provider lists when Invoke runs, then waits one frame; an
 * enemy that becomes active later is not touched by this step.
 */
using Skyline.Ai;
using Skyline.Engine.Core.Injection;

namespace Skyline.World.Interaction.Actions;

/// <summary>Switches the AI of all active enemies on or off.</summary>
public sealed class SetActiveEnemyAction(bool activate) : InitializedAction
{
    private IActiveEnemyProvider _activeEnemyProvider = null!;

    public override Task Invoke(CancellationToken token)
    {
        foreach (var enemy in _activeEnemyProvider.ActiveEnemy)
        {
            enemy.EnableAI = activate;
        }

        return NextFrame();
    }

    protected override void OnInitialize(Container container) => _activeEnemyProvider = container.Resolve<IActiveEnemyProvider>();
}
