using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.World.Interaction.Actions;

/// <summary>Takes the hero out of the player's hands, or gives control back.</summary>
public sealed class DisablePlayerInputAction(bool isDisable) : InitializedAction
{
    private IPlayerProvider _playerProvider = null!;
    private IInputManager _inputManager = null!;

    public override Task Invoke(CancellationToken token)
    {
        var player = _playerProvider.Player!;

        // First, because an interrupted combo switches movement back on.
        player.CombatManager.InterruptAll();
        UnitUtils.SetControl(player, !isDisable);
        _inputManager.SetActive(!isDisable);
        return NextFrame();
    }

    protected override void OnInitialize(Container container)
    {
        _playerProvider = container.Resolve<IPlayerProvider>();
        _inputManager = container.Resolve<IInputManager>();
    }
}
