using Skyline.Content.Characters.Townsfolk;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Framework.Windows;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>Shows a talk in which whoever speaks moves his hands, and nobody passes the time.</summary>
/// <param name="figure">Whom the hero talks to; a unit's steps find theirs.</param>
public sealed class TalkAction(Talk talk, SceneObject? figure = null, Talk? duringMission = null) : InitializedAction
{
    private readonly ShowConversationAction _conversation = new(talk.Id, duringMission?.Id);
    private ConversationScreenViewModel _screen = null!;
    private IPlayerProvider _playerProvider = null!;
    private IUnitAnimator? _other;
    private int _linesSpoken;

    public override async Task Invoke(CancellationToken token)
    {
        var (hero, other) = (_playerProvider.Player!.Animator, _other ?? figure!.GetInChildren<UnitAnimator>()!);
        _screen.ShowDialog.AddListener(Speak);
        try
        {
            var conversation = _conversation.Invoke(token);
            while (!conversation.IsCompleted)
            {
                // Or they would pass the time until the player has chosen an answer.
                hero.HandleAction(nameof(TalkAction));
                other.HandleAction(nameof(TalkAction));
                await NextFrame();
            }

            await conversation;
        }
        finally
        {
            _screen.ShowDialog.RemoveListener(Speak);
            hero.SetAnimatorBool(TownsfolkClips.IsSpeaking, false);
            other.SetAnimatorBool(TownsfolkClips.IsSpeaking, false);
        }

        void Speak(ConversationResponseData line)
        {
            hero.SetAnimatorBool(TownsfolkClips.IsSpeaking, line.IsPlayer);
            other.SetAnimatorBool(TownsfolkClips.IsSpeaking, !line.IsPlayer);
            (line.IsPlayer ? hero : other).SetTrigger(TownsfolkClips.Speak[_linesSpoken++ / 2 % 2]);
        }
    }

    protected override void InitializeUnit(IUnit unit) => _other = unit.Animator;

    protected override void OnInitialize(Container container)
    {
        _conversation.Initialize(container);
        _screen = container.Resolve<IWindowProvider>().GetScreen<ConversationScreenViewModel>();
        _playerProvider = container.Resolve<IPlayerProvider>();
    }
}
