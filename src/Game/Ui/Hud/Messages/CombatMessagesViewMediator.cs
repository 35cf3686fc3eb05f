using System.Numerics;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Animation;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Services;
using Skyline.Utilities;

namespace Skyline.Ui.Hud.Messages;

/// <summary>Turns the messages of a fight into flying labels while the popup is shown.</summary>
public sealed class CombatMessagesViewMediator(
    IWindowModelsFactory windowModelsFactory,
    ICombatMessagesReceiver messagesReceiver,
    IConfigProviderService configProvider,
    IGameFeaturesConfiguration gameFeaturesConfiguration) : IViewMediator, INeedInitialize
{
    private readonly List<CombatMessageViewModel> _cachedViewModels = [];
    private CombatMessagesViewModel _viewModel = null!;
    private bool _isShown;

    private CombatMessagesViewSettings MessagesViewSettings => configProvider.Get<CombatMessagesViewSettings>()!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<CombatMessagesViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
    }

    public void Enable()
    {
        if (_isShown)
        {
            return;
        }

        _viewModel.Show.Execute(null);
        if (gameFeaturesConfiguration.IsCombatMessagesFeatureEnabled)
        {
            messagesReceiver.OnMessageReceived += HandleMessage;
        }

        _isShown = true;
    }

    public void Disable()
    {
        messagesReceiver.OnMessageReceived -= HandleMessage;
        _isShown = false;
    }

    private void HandleMessage(CombatMessageData message)
    {
        if (MessagesViewSettings.GetViewSettings(message.Condition) is not { } style || message.Handler is not { IsExist: true } handler)
        {
            return;
        }

        var from = message.Sender is { IsExist: true } sender ? sender.Body.ColliderCenter : Vector3.Zero;
        var label = ConstructMessageViewModel();
        label.Setup.Execute(style, message.Value, GetWorldPosition(handler.Animator), (handler.Body.ColliderCenter - from).Normalized());
        label.Move.Execute();
    }

    private Vector3 GetWorldPosition(IUnitAnimator animator) =>
        animator.IsExist && animator.GetBone(MessagesViewSettings.SpawnLabelOnUnitBone) is { } bone ? bone.Position : Vector3.Zero;

    private CombatMessageViewModel ConstructMessageViewModel()
    {
        if (_cachedViewModels.Find(static model => model.IsPooled.Value) is { } free)
        {
            return free;
        }

        var created = new CombatMessageViewModel();
        _cachedViewModels.Add(created);
        _viewModel.CreateMessage.Execute(created);
        return created;
    }
}
