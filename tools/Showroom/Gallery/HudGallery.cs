using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Content.Configuration;
using Skyline.Content.Ui;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Content.Ui.Hud.Markers;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Messages;
using Skyline.Ui.Hud.Missions;

namespace Skyline.Showroom.Gallery;

/// <summary>The bars, markers, messages and counters of a busy fight, with made-up values and without a city.</summary>
public sealed class HudGallery : Component
{
    public const string Name = "Hud";

    private const int BarCount = 20;
    private const int FramesBetweenHits = 2;
    private const int MessageCount = 24;

    private readonly HealthBarViewModel[] _bars = new HealthBarViewModel[BarCount];
    private readonly List<CombatMessageViewModel> _labels = [];
    private IPopupProvider _popups = null!;
    private ComboMeterPopupViewModel _combo = null!;
    private TimerPopupViewModel _timer = null!;
    private MessageViewSettings[] _styles = [];
    private int _hits;

    public static Container Open(Runtime runtime)
    {
        runtime.Cameras.Output.Layers = LayerMask.None;
        runtime.Cameras.Output.Background = Palette.Steel;
        var windows = new GameWindows(new UiKit(PhraseBook.Load(), new UiIcons()));
        var container = Container.Start(
            runtime, new EmptyStreet(), new SilentSounds(), new UIInstaller(windows.Screens, windows.Popups, windows.Components));
        runtime.Scenes.Add(new SceneObject(Name)).Add(new HudGallery { _popups = container.Resolve<IPopupProvider>() });
        return container;
    }

    protected override void OnStarted()
    {
        AddBars(Show<HealthBarSetPopupViewModel>());
        AddMarkers(Show<IndicatorsPopupViewModel>());
        AddLabels(Show<CombatMessagesViewModel>());
        _combo = Show<ComboMeterPopupViewModel>();
        _timer = Show<TimerPopupViewModel>();
        var tasks = Show<DeliveryProgressViewModel>();
        tasks.CanShow.Value = true;
        tasks.MaxItemsCount.Value = 4;
        tasks.CurrentItemIndex.Value = 1;
    }

    protected override void OnFrame()
    {
        var time = (float)Runtime.Clock.GameTime;
        _timer.Time.Value = 15f - time % 15f;
        for (var i = 0; i < BarCount; i++)
        {
            _bars[i].HeadPosition.Value = new Vector3(i % 5 * 2f - 4f + MathF.Sin(time + i) * 0.3f, i / 5 * 1.4f - 2.8f, 9f);
            _bars[i].UpdatePosition.Execute(Runtime.Cameras.Output);
        }

        if (Runtime.Clock.Frame % FramesBetweenHits == 0)
        {
            Hit(_bars[++_hits * 7 % BarCount], _labels[_hits % MessageCount]);
        }
    }

    private T Show<T>() where T : PopupViewModelBase
    {
        var model = _popups.Get<T>();
        model.Show.Execute(null);
        return model;
    }

    private void AddBars(HealthBarSetPopupViewModel popup)
    {
        var styles = HealthBarStyles.Create();
        for (var i = 0; i < BarCount; i++)
        {
            popup.Units.Add(_bars[i] = new HealthBarViewModel
            {
                Health = { Value = 1f },
                ShieldViews = { Value = i % 6 == 0 ? 250f : 0f },
                HasAttackToken = { Value = i == 7 },
                Configuration = { Value = styles.Enemy },
                ShieldConfiguration = { Value = styles.EnemyShield },
            });
        }
    }

    private void AddMarkers(IndicatorsPopupViewModel popup)
    {
        var degrees = 38f;
        foreach (var settings in IndicatorStyles.Create(new UiIcons()).IndicatorSettingsList.Take(4))
        {
            var target = Runtime.Scenes.Add(new SceneObject($"{settings.Type}"));
            target.Position = Vector3.Transform(Vector3.UnitZ * 80f, Maths.Euler(degrees / 8f, degrees, 0f));
            popup.AddIndicator.Execute(IndicatorViewModel.Create(settings with { Lifetime = 0f }, target.Name, target, Object));
            degrees += 80f;
        }

        popup.WebIndicatorPosition.Value = new Vector3(-5f, 3.5f, 9f);
        popup.IsWebIndicatorVisible.Value = true;
    }

    private void AddLabels(CombatMessagesViewModel popup)
    {
        var styles = CombatMessageStyles.Create(new CombatMessageTypeDecoder());
        _styles = [.. styles.ViewSettingsMap.Values, .. Enumerable.Repeat(styles.DefaultView!, 9)];
        for (var i = 0; i < MessageCount; i++)
        {
            _labels.Add(new CombatMessageViewModel());
            popup.CreateMessage.Execute(_labels[i]);
        }
    }

    private void Hit(HealthBarViewModel bar, CombatMessageViewModel label)
    {
        var damage = 5 + _hits % 17;
        bar.Health.Value = bar.Health.Value > 0.25f ? bar.Health.Value - damage / 100f : 1f;
        label.Setup.Execute(_styles[_hits % _styles.Length], damage, bar.HeadPosition.Value - Vector3.UnitY, Vector3.UnitZ);
        label.Move.Execute();
        if (_hits % 10 == 0)
        {
            _combo.EnemyHit.Execute();
        }
    }
}
