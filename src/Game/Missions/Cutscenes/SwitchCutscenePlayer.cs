using Skyline.Engine.Core.Tasks;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Shop;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Missions.Cutscenes;

/// <summary>Plays the phone call that leads from the side missions back to the campaign.</summary>
public sealed class SwitchCutscenePlayer(
    ICutsceneManager cutsceneManager, IPlayerProvider playerProvider, IWindowProvider windowProvider, TaskPump tasks)
{
    public async Task PlayCutscene()
    {
        // Waiting costs a frame even if he is up, in which the city would flash up between the results and the call.
        if (!playerProvider.IsHeroUp())
        {
            await tasks.Until(playerProvider.IsHeroUp);
        }

        windowProvider.GetPopup<CashPopupViewModel>(asSingle: true).Hide.Execute(null);
        var player = playerProvider.Player!;
        cutsceneManager.Prepare(CutsceneIds.Phone);
        cutsceneManager.CutsceneObject!.Position = player.Body.Position;
        player.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        try
        {
            await cutsceneManager.PlayCutscene(cameraResetRequired: false);
        }
        finally
        {
            cutsceneManager.DestroyCutscene();
            player.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
        }
    }
}
