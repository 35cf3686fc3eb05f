/*
 * Brings the player to a newly chosen side mission. Play checks the features, Arrive covers the
 * screen, moves the player and uncovers it, and TalkWithQuestGiver then holds the talk. The
 * interaction signals fired around the talk are the ones InteractableSideMissionController listens
 * to, so a mission accepted during it starts on Complete. The steps spread over several frames,
 * which is why the quest giver is passed as a function and not as an object.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Features.Districts;
using Skyline.Presentation.Cameras;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.World.Interaction;
using Skyline.World.Repositioning;

namespace Skyline.Missions.Flow.Side.QuestGivers;

/// <summary>Teleports the player to a chosen side mission and starts the quest giver's talk, if that feature is on.</summary>
public sealed class SideMissionArrival(
    SignalBus signalBus,
    TaskPump tasks,
    IGameFeaturesConfiguration features,
    IPlayerProvider playerProvider,
    IPlayerRepositioningService playerRepositioningService,
    IWindowProvider windowProvider,
    IProgressionExperienceNotificationService experienceNotifications,
    ICameraManager cameraManager)
{
    private const float TalkingDistance = 3f;

    private FadePopupViewModel Fade => windowProvider.GetPopup<FadePopupViewModel>(asSingle: true);

    /// <param name="questGiver">Asked anew after every wait, because a restart may remove the quest giver meanwhile.</param>
    /// <param name="isFirstEnter">After loading there is neither a fade nor a talk.</param>
    public async Task Play(Func<IInteractableObject?> questGiver, bool isFirstEnter)
    {
        // With this feature off the experience notifications are not shown from here either.
        if (!features.IsAutoTeleportToSideMissionEnabled)
        {
            return;
        }

        // With the quest giver feature on, a mission without a quest giver causes no teleport;
        // with it off, the player is moved in both cases. The notifications follow either way,
        // after any talk has ended.
        if (!features.IsAutoTeleportToQuestGiverEnabled || questGiver() is not null)
        {
            await Arrive(questGiver, isFirstEnter);
        }

        experienceNotifications.ShowNotifications();
    }

    private async Task Arrive(Func<IInteractableObject?> questGiver, bool isFirstEnter)
    {
        if (!isFirstEnter)
        {
            var isCovered = false;
            Fade.TryShow.Execute(() => isCovered = true);
            // Waits for the popup's callback, so that the player is not seen jumping.
            await tasks.Until(() => isCovered);
        }

        await TeleportPlayerToSideMission(questGiver());
        // Lets a frame pass at the new place before the view is reset or uncovered.
        await tasks.NextFrame();
        if (isFirstEnter)
        {
            // Returns without hiding the fade, because none was shown on this path.
            cameraManager.GetCamera(CameraType.Game)!.Transform.LocalRotation = Quaternion.Identity;
            return;
        }

        Fade.Hide.Execute(null);
        await TalkWithQuestGiver(questGiver);
    }

    private Task TeleportPlayerToSideMission(IInteractableObject? questGiver)
    {
        // Reached when the mission has no quest giver, or when it was removed during the fade.
        if (questGiver is null)
        {
            return playerRepositioningService.MoveToClosestMissionPoint();
        }

        var player = playerProvider.Player!;
        // Removed before the move, since the player is taken away from wherever they stood.
        player.State.Attributes.TryRemove(UnitAttributesUtility.OnPillar);
        player.Body.Transform!.Position = questGiver.Position + questGiver.Forward * TalkingDistance;
        // Must follow the move, because the direction is taken from the new position. With a quest
        // giver at (0, 0, 0) facing (0, 0, 1), the player stands at (0, 0, 3) and faces (0, 0,
        // -1).
        player.Body.Forward = (questGiver.Position - player.Body.Position).Flat().Normalized();
        return Task.CompletedTask;
    }

    private async Task TalkWithQuestGiver(Func<IInteractableObject?> questGiver)
    {
        if (questGiver() is not { } speaker)
        {
            return;
        }

        // Begin also clears any acceptance left over in InteractableSideMissionController, so it
        // has to come before the talk.
        signalBus.Fire(new InteractionWithObjectSignal(speaker, InteractionState.Begin));
        await speaker.StartInteraction();
        // If the quest giver was removed or replaced during the talk, Complete is not fired, so no
        // mission starts from it, and the old speaker does not go back to idling.
        if (questGiver() == speaker)
        {
            signalBus.Fire(new InteractionWithObjectSignal(speaker, InteractionState.Complete));
            tasks.Run(speaker.StartIdle(), $"The idle actions of {speaker.Name}");
        }
    }
}
