using Skyline.Engine.Core.Injection;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.World.Interaction.Actions;

/// <summary>Waits for a hero who fell together with the last enemy: he gets up, or his mission starts anew.</summary>
public sealed class WaitForHeroAction : InitializedAction
{
    private IPlayerProvider _playerProvider = null!;

    public override async Task Invoke(CancellationToken token)
    {
        while (_playerProvider.Player!.State.Attributes.HasAny(UnitAttributesUtility.DeadAttributes))
        {
            await Tasks.NextFrame(token);
        }
    }

    protected override void OnInitialize(Container container) => _playerProvider = container.Resolve<IPlayerProvider>();
}
