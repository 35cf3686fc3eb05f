using Skyline.Ui.Dialogue.Conversations;

namespace Skyline.Tests.Ui;

public sealed class TypewriterTests
{
    [Theory]
    [InlineData(35, "")]
    [InlineData(34, "<alpha=#00><alpha=#FF>")]
    [InlineData(30, "<alpha=#00>11<alpha=#FF>")]
    public void Short_lines_are_padded_and_letters_to_come_are_invisible(int length, string spacer)
    {
        var line = new string('a', length);

        Assert.Equal($"{spacer}a<alpha=#00>{line[1..]}{spacer}", Typewriter.Reveal(line, 1));
        Assert.Equal(spacer + line + spacer, Typewriter.Reveal(line, length));
    }
}
