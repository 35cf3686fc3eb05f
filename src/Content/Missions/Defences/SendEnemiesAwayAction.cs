using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Defences;

/// <summary>Takes whoever still runs about out of the picture.</summary>
internal sealed class SendEnemiesAwayAction : InitializedAction
{
    private IActiveEnemyProvider _enemies = null!;

    public override Task Invoke(CancellationToken token)
    {
        foreach (var enemy in _enemies.AllEnemies.ToArray())
        {
            enemy.Body.Transform?.IsActive = false;
        }

        return NextFrame();
    }

    protected override void OnInitialize(Container container) => _enemies = container.Resolve<IActiveEnemyProvider>();
}
