using System.Numerics;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Hud.Squad;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Hud;

public sealed class HudLayoutScenarios
{
    private static readonly string[] FamiliesBeyondVelkars =
        [SkillFamilies.Shoot, SkillFamilies.Special, SkillFamilies.Gadget, SkillFamilies.Interaction, SkillFamilies.Ultimate];

    private readonly GameDriver _game = new();

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    [InlineData(3840, 2160)]
    public void The_fullest_HUD_is_uncut_and_leaves_the_middle_clear_in_both_languages(int width, int height)
    {
        var scenario = _game.Begin("full HUD")
            .Do("set the screen size", () => Runtime.Current.Ui.ScreenSize = new Vector2(width, height))
            .Do("fill every place for a button", AddButtons)
            .Wait(30)
            .Do("surround the hero", SpawnEnemies)
            .Do("start a timer and a task counter", () =>
            {
                _game.Service<SignalBus>().Fire(new SetActiveTimerPopupSignal(true, 90f));
                _game.Service<SignalBus>().Fire(new UpdateDeliveryProgressSignal(CurrentItemIndex: 1, MaxItemsCount: 3));
            });
        foreach (var language in new[] { SystemLanguage.English, SystemLanguage.Russian })
        {
            scenario.Do($"speak {language}", () => _game.Service<LanguageController>().SetLanguage(language))
                .Hold("the attack button", isDown => Runtime.Current.Input.Set(MouseButton.Left, isDown))
                .Wait(0.3)
                .Screenshot($"hud-{width}x{height}-{language}")
                .Do("check the texts", () => CheckTexts(atLeast: 10))
                .Do("hold Control", static () => Runtime.Current.Input.Set(Key.LeftControl, true))
                .Wait(0.3)
                .Screenshot($"hud-{width}x{height}-{language}-free")
                .Do("check the names", () => CheckTexts(atLeast: 18))
                .Do("let go of Control", static () => Runtime.Current.Input.Set(Key.LeftControl, false))
                .Wait(0.2);
        }

        Stage.Play(scenario, width, height);
    }

    private static void CheckTexts(int atLeast)
    {
        var screen = Rect.Between(Vector2.Zero, Runtime.Current.Ui.ScreenSize);
        var middle = Rect.Between(screen.Size * 0.3f, screen.Size * 0.7f);
        Label[] labels =
        [
            .. Shown<Label>().Where(static label => label is { IsRunning: true, Text: not "" }
                && label.Object.GetInParents<ElementGroup>() is not { Opacity: 0f }
                && (label.Object.GetInParents<InputPopupView>() is not null || label.Object.GetInParents<HeroSquadView>() is not null)),
        ];
        Assert.True(labels.Length >= atLeast, $"Only {labels.Length} texts are shown.");
        Assert.DoesNotContain(labels, static label => label.TextSize.X > label.Element.Size.X + 1f);
        Assert.DoesNotContain(labels, label => !screen.Contains(AreaOf(label)) || middle.Overlaps(AreaOf(label)));
        Assert.DoesNotContain(labels, label => labels.Any(other => other != label && AreaOf(other).Overlaps(AreaOf(label))));
    }

    private static Rect AreaOf(Label label)
    {
        var element = label.Element;
        var corner = element.Rect.Min + (element.Size - label.TextSize) * label.Alignment;
        return Rect.Between(element.ToScreen(corner), element.ToScreen(corner + label.TextSize));
    }

    private void AddButtons()
    {
        var buttons = _game.Service<IWindowModelsFactory>().Build<InputPopupViewModel>(asSingle: true).Skills;
        foreach (var (index, family) in FamiliesBeyondVelkars.Where(family => buttons.All(button => button.Action.Value != family)).Index())
        {
            var button = new SkillInputViewModel();
            button.CooldownType.Value = family == SkillFamilies.Ultimate ? SkillCooldownType.Ultimate : (SkillCooldownType)(index % 3);
            button.Action.Value = family;
            button.Icon.Value = buttons[0].Icon.Value;
            button.IsVisible.Value = true;
            button.IsActive.Value = true;
            button.IsActiveCooldown.Value = true;
            buttons.Add(button);
            button.SetCooldown.Execute(0.3f, 8f);
            button.SetCharges.Execute(0.8f, 3f);
        }
    }

    private void SpawnEnemies()
    {
        for (var i = 0; i < 6; i++)
        {
            var direction = Vector3.Transform(_game.Hero.Body.Forward, Maths.Euler(0f, i * 25f - 60f, 0f));
            _game.SpawnEnemy(ThugDefinition.Red, _game.Position + direction * (3f + i % 3), -direction, fights: true);
        }
    }
}
