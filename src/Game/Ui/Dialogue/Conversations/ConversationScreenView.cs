using System.Collections;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Dialogue.Conversations;

/// <summary>Types out the current line and shows the answers to choose from.</summary>
public sealed class ConversationScreenView : ScreenViewBase<ConversationScreenViewModel>
{
    private readonly CoroutineContainer _reveal = new();
    private string _line = "";
    private bool _isRevealed;

    public required IReadOnlyList<ShortAnswerButtonView> AnswerButtons { get; init; }

    /// <summary>Holds the name, the divider and the message.</summary>
    public required SceneObject Dialog { get; init; }

    public required Label NameLabel { get; init; }

    public required Label MessageLabel { get; init; }

    public required Button SkipButton { get; init; }

    public required Color PlayerNameColor { get; init; }

    public required Color NpcNameColor { get; init; }

    public void ShowDialog(ConversationResponseData data)
    {
        Dialog.IsActive = SkipButton.Object.IsActive = true;
        NameLabel.Text = data.UnitName;
        NameLabel.Color = data.IsPlayer ? PlayerNameColor : NpcNameColor;
        _line = data.UnitMessage;
        _isRevealed = _line.Length == 0;
        if (_isRevealed)
        {
            ViewModel.RequestNextAction.Execute();
        }
        else
        {
            _reveal.Start(Reveal());
        }
    }

    public void HideDialog()
    {
        _reveal.Stop();
        Dialog.IsActive = false;
    }

    public void SetShortAnswer((ConversationResponseShortAnswerData Data, int Index) answer)
    {
        var view = AnswerButtons[answer.Index];
        view.Icon.Sprite = answer.Data.Icon;
        view.Label.Text = answer.Data.Message;
        SkipButton.Object.IsActive = false;
        view.Button.Object.IsActive = true;
    }

    public void HideAnswerButtons()
    {
        foreach (var view in AnswerButtons)
        {
            view.Button.Object.IsActive = false;
        }
    }

    protected override void OnBind()
    {
        SkipButton.Clicked += Skip;
        foreach (var (index, view) in AnswerButtons.Index())
        {
            view.Button.Clicked += () => ViewModel.ClickShortAnswerButton.Execute(index);
        }
    }

    protected override void OnDisabled() => _reveal.Stop();

    private IEnumerator Reveal()
    {
        var pause = Wait.Seconds(ViewModel.TypingDelay.Value);
        for (var count = 1; count <= _line.Length; count++)
        {
            MessageLabel.Text = Typewriter.Reveal(_line, count);
            yield return pause;
        }

        _isRevealed = true;
        yield return Wait.Seconds(ViewModel.WaitingTime.Value);
        ViewModel.RequestNextAction.Execute();
    }

    private void Skip()
    {
        _reveal.Stop();
        if (_isRevealed)
        {
            ViewModel.RequestNextAction.Execute();
            return;
        }

        _isRevealed = true;
        MessageLabel.Text = Typewriter.Reveal(_line, _line.Length);
    }
}
